/*
 * Runs the panel beside a chat: the buttons and tapped films fill it through #open, #slide moves
 * it in and out, and #empty clears it. What it shows (#view) and whether it is out (#isOpen) are
 * kept apart, because the content stays visible while the panel slides away. Choices come from
 * ContentInputController, which reports back through flowFinished and showSendBtn, and films from
 * ContentViewController. New content needs #empty before #open, since #empty stops the film and
 * resets the media choice of the view before.
 */
import { ContentAreaViewType } from '../../../contract/codes/walls.ts';
import type { ElementSet } from '../../framework/dom/ElementSet.ts';
import { part, template } from '../../framework/pages/template.ts';
import { whenTransitionEnds } from '../../framework/util/motionEnd.ts';
import { ChatButtons } from './ChatButtons.ts';
import type { ChatMsg } from './ChatMsg.ts';
import type { ChatScreen } from './ChatScreen.ts';
import { ContentInputController, type ContentPlace } from './ContentInputController.ts';
import { ContentViewController } from './ContentViewController.ts';

export const getChatPanelTemplate$ = template('.chat-panel');

/** A chat screen with room for a panel. */
export interface PanelScreen extends ChatScreen {
  /** Makes room for the panel, or takes it back. */
  transitContentWindow(isIn: boolean): void;
}

const { NONE, POKE_FLOW, MEDIA_FLOW, VIDEO_VIEW } = ContentAreaViewType;

/** Picture on the flap, and class of its cloth, which is that of the button. */
const FLAPS: Partial<Record<ContentAreaViewType, [icon: string, cloth: string]>> = {
  [POKE_FLOW]: ['chat-creature', 'plum'],
  [MEDIA_FLOW]: ['icon icon-camera', 'teal'],
  [VIDEO_VIEW]: ['icon icon-media', 'blue'],
};

/** The panel beside a chat on tablets and in browsers, and the buttons that open it. It shows one thing at a time. */
export class ContentWindowController implements ContentPlace {
  readonly #screen: PanelScreen;
  readonly #$frame: ElementSet;
  readonly #$place: ElementSet;
  /**
   * The two fields below search in this panel, so it has to be initialised before them.
   */
  readonly #$panel = getChatPanelTemplate$();
  readonly #$content = part(this.#$panel, '.chat-panel-content');
  readonly #$send = part(this.#$panel, '.chat-panel-sendBtn');
  readonly #input: ContentInputController;
  readonly #viewer = new ContentViewController();
  readonly #buttons: ChatButtons;
  #view: ContentAreaViewType = NONE;
  /**
   * Changes when a slide begins, not when it ends.
   */
  #isOpen = false;
  /**
   * False until activateActionButtons(); besides the buttons it governs whether a tapped film
   * opens.
   */
  #isActive = false;

  constructor($frame: ElementSet, screen: PanelScreen) {
    this.#screen = screen;
    this.#$frame = $frame;
    // Inert while closed, so that nothing in the hidden panel takes focus or clicks; #slide lifts
    // this and sets it again.
    this.#$place = part($frame, '.chat-contentArea').append(this.#$panel).attr('inert', '');
    this.#input = new ContentInputController(screen, this);
    this.#buttons = new ChatButtons($frame, screen, {
      sendFriendRequest: () => this.#input.sendFriendRequest(),
      breakFriendship: () => this.#input.breakFriendship(),
      openMedia: () => {
        this.#empty();
        this.#open(MEDIA_FLOW, this.#input.getMediaFlow$(), '.chat-mediaBtn');
      },
      openPilus: () => {
        // A second press on the creature button keeps the choice as it stands, while the media
        // button above begins afresh each time.
        if (this.#view !== POKE_FLOW) this.#empty();
        this.#open(POKE_FLOW, this.#input.getPokeFlow$(), '.chat-pokeBtn');
      },
    });
    this.#$send.on('click', () => this.#input.sendMedia());
    part(this.#$panel, '.chat-panel-close').on('click', () => this.#slide(false));
  }

  getPiluButton$(): ElementSet {
    return this.#buttons.$pilus;
  }

  /** The chat is blocked: only its close button stays. */
  hideButtons(): void {
    this.#buttons.hide();
  }

  activateActionButtons(): void {
    this.#isActive = true;
    this.#buttons.setActive(true);
  }

  deactivateActionButtons(): void {
    this.#isActive = false;
    this.#buttons.setActive(false);
  }

  setFriendBtn(): void {
    this.#buttons.setFriendBtn();
  }

  isWindowOpen(): boolean {
    return this.#isOpen;
  }

  getCurrentViewType(): ContentAreaViewType {
    return this.#view;
  }

  /** A film that is tapped while the panel is closed starts when the panel has slid in. */
  viewVideo(message: ChatMsg): void {
    if (!this.#isActive) return;
    // Read before #open, which sets #isOpen to true.
    const wasOpen = this.#isOpen;
    this.#empty();
    this.#open(VIDEO_VIEW, this.#viewer.showVideo(message));
    if (!wasOpen) whenTransitionEnds(this.#$place, () => this.#viewer.play(message));
  }

  flowFinished(): void {
    // The content goes at once here, not after the slide. The #empty that runs when the slide ends
    // then finds NONE and returns.
    this.#slide(false);
    this.#empty();
  }

  /** A film that was sent goes on. */
  endChoosing(): void {
    if (this.#view !== VIDEO_VIEW) this.flowFinished();
  }

  showSendBtn(isShown: boolean): void {
    this.#$send.toggleClass('hidden', !isShown);
  }

  closingOverlay(): void {
    this.#viewer.close();
    this.#input.destroy();
    this.#buttons.destroy();
  }

  #open(view: ContentAreaViewType, $content: ElementSet, button?: string): void {
    const [icon = '', cloth = ''] = FLAPS[view] ?? [];
    this.#view = view;
    part(this.#$panel, '.chat-panel-flap').attr('data-cloth', cloth).children().attr('class', icon);
    // Creatures that are still in the panel stay as they are; anything else replaces the content.
    if (!$content.isInDom()) this.#$content.empty().append($content);
    this.#$frame.find('.chat-buttons > .highlighted').removeClass('highlighted');
    if (button) this.#$frame.find(button).addClass('highlighted');
    this.#slide(true);
  }

  #empty(): void {
    // Makes repeated calls harmless: the chosen media is reset and the film closed once for each
    // view.
    if (this.#view === NONE) return;
    this.#view = NONE;
    this.#viewer.close();
    this.#input.removeCurrentFlow();
    for (const child of this.#$content.children()) child.remove();
  }

  #slide(isIn: boolean): void {
    // Changing the content of an open panel ends here, so the screen is not asked for room twice.
    if (isIn === this.#isOpen) return;
    this.#isOpen = isIn;
    this.#screen.transitContentWindow(isIn);
    this.#$place.toggleClass('visible', isIn).attr('inert', isIn ? null : '');
    if (isIn) return;
    this.#$frame.find('.highlighted').removeClass('highlighted');
    // The panel may have been opened again before this runs. Closed with the cross and reopened
    // with the media button, #isOpen is true by now, and the new content must stay.
    whenTransitionEnds(this.#$place, () => {
      if (!this.#isOpen) this.#empty();
    });
  }
}
