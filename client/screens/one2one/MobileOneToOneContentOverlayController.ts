/*
 * Gives a phone's chat its buttons and opens the media flow or the creature flow in an overlay
 * above the chat. A button calls #open, which asks the input controller for the content, puts it
 * into a fresh template and remembers a finish function. The overlay's onClose runs that function,
 * which takes the content out and resets the state. One flow at most is current, even while an
 * older overlay still slides away.
 */
import { ContentAreaViewType } from '../../../contract/codes/walls.ts';
import type { ElementSet } from '../../framework/dom/ElementSet.ts';
import { FullScreenMobileOverlay } from '../../framework/overlays/FullScreenMobileOverlay.ts';
import { part, template } from '../../framework/pages/template.ts';
import { ChatButtons } from './ChatButtons.ts';
import type { ChatScreen } from './ChatScreen.ts';
import { ContentInputController, type ContentPlace } from './ContentInputController.ts';

export const getW640MediaFlowOverlayTemplate$ = template('.phoneChat-flow');

const { NONE, POKE_FLOW, MEDIA_FLOW } = ContentAreaViewType;

/** The buttons of a phone's chat, and the screen that they open above it. */
export class MobileOneToOneContentOverlayController implements ContentPlace {
  readonly #input: ContentInputController;
  readonly #buttons: ChatButtons;
  #view: ContentAreaViewType = NONE;
  #overlay: FullScreenMobileOverlay | undefined;
  /** Empties the screen that is open, or that still slides away. */
  #finish: (() => void) | undefined;
  #$send: ElementSet | undefined;

  constructor($screen: ElementSet, screen: ChatScreen) {
    this.#input = new ContentInputController(screen, this);
    this.#buttons = new ChatButtons($screen, screen, {
      sendFriendRequest: () => this.#input.sendFriendRequest(),
      breakFriendship: () => this.#input.breakFriendship(),
      openMedia: () => this.#open(MEDIA_FLOW, () => this.#input.getMediaFlow$()),
      openPilus: () => this.#open(POKE_FLOW, () => this.#input.getPokeFlow$()),
    });
  }

  setActive(isActive: boolean): void {
    this.#buttons.setActive(isActive);
  }

  setFriendBtn(): void {
    this.#buttons.setFriendBtn();
  }

  isPiluWindowOpen(): boolean {
    return this.#view === POKE_FLOW;
  }

  getPiluButton$(): ElementSet {
    return this.#buttons.$pilus;
  }

  /** Closes the screen above the chat. */
  flowFinished(): void {
    // Nothing is reset here: that happens in finish, through the overlay's onClose.
    this.#overlay?.getHdl()?.closeOnlyThis();
  }

  showSendBtn(isShown: boolean): void {
    this.#$send?.toggleClass('hidden', !isShown);
  }

  closingOverlay(): void {
    // The overlay goes first, since its finish still calls the input, which is destroyed last.
    this.#overlay?.closeNoTransition();
    this.#buttons.destroy();
    this.#input.destroy();
  }

  #open(view: ContentAreaViewType, get$Content: () => ElementSet): void {
    // A second tap while a flow is open does nothing.
    if (this.#overlay?.getHdl()?.isOpen()) return;
    // An overlay that is closed but still slides away hasn't finished yet, so its content is taken
    // out here, before the input is asked for the next. When its own onClose comes later, it finds
    // another #finish and returns.
    this.#finish?.();
    const isMedia = view === MEDIA_FLOW;
    const $flow = getW640MediaFlowOverlayTemplate$();
    part($flow, '.phoneChat-name > i').addClass(isMedia ? 'icon icon-camera' : 'chat-creature');
    part($flow, '.phoneChat-flow-close').on('click', () => this.flowFinished());
    part($flow, '.phoneChat-flow-content').append(get$Content());
    this.#$send = part($flow, '.phoneChat-flow-sendBtn').on('click', () => this.#input.sendMedia());
    this.#view = view;
    const finish = () => {
      if (this.#finish !== finish) return; // the next one is open already
      for (const child of part($flow, '.phoneChat-flow-content').children()) child.remove();
      this.#input.removeCurrentFlow();
      this.#finish = this.#overlay = undefined;
      this.#view = NONE;
    };
    this.#finish = finish;
    this.#overlay = new FullScreenMobileOverlay($flow, {
      keepTopbarAlwaysOpen: !isMedia, // the points for creatures fly into it
      onClose: finish,
    });
    this.#overlay.open();
  }
}
