/*
 * Runs a group chat that fills a phone's screen. The constructor makes the screen from a template
 * and hands it to a chat controller for the messages and to a content controller for the buttons,
 * which are switched on only by transitionDone. closingOneToOne takes everything apart again, so
 * whoever opens the screen must call it on closing.
 */
import { SeeWhoContentType } from '../../../contract/codes/walls.ts';
import { $, type ElementSet } from '../../framework/dom/ElementSet.ts';
import { OverlayController } from '../../framework/overlays/OverlayController.ts';
import { part, template } from '../../framework/pages/template.ts';
import { SeeWhoController } from '../seewho/SeeWhoController.ts';
import { aboveSoftKeyboard } from './aboveSoftKeyboard.ts';
import { ChatController } from './ChatController.ts';
import { CONFIGS } from './ChatOverlayConfig.ts';
import { GroupScreen } from './GroupScreen.ts';
import { MobileOneToOneContentOverlayController } from './MobileOneToOneContentOverlayController.ts';

export const getMobileOneToManyTemplate$ = template('.w640OneToManyOverlay');

/** A group chat on phones: a screen of its own. */
export class MobileOneToManyController extends GroupScreen {
  readonly #$screen: ElementSet;
  readonly #chat: ChatController;
  readonly #content: MobileOneToOneContentOverlayController;
  readonly #stopFollowingKeyboard: () => void;

  constructor(groupId: number) {
    // A local holds the screen, because GroupScreen needs it and `this` can't be touched before
    // super() returns.
    const $screen = getMobileOneToManyTemplate$();
    super($screen, groupId);
    this.#$screen = $screen;
    this.#chat = new ChatController($screen, this, CONFIGS.phoneGroup);
    this.#content = new MobileOneToOneContentOverlayController($screen, this);
    this.#stopFollowingKeyboard = aboveSoftKeyboard($screen, () => undefined);
    part($screen, '.chat-closeBtn').on('click', () => OverlayController.get().closeTop());
    part($screen, '.phoneChat-members').on('click', () => {
      // Read at the click and not when the screen is built. The list and its length come from the
      // same array: four ids give a length of 4.
      const ids = this.group.getAccountIds();
      new SeeWhoController(0, SeeWhoContentType.GROUP_CHAT_VIEW, ids.length).setAccountList(ids);
    });
  }

  getOverlayContainer(): ElementSet {
    return this.#$screen;
  }

  /** The screen has slid in. */
  transitionDone(): void {
    this.#content.setActive(true);
    this.#chat.onReady();
  }

  closingOneToOne(): void {
    this.#stopFollowingKeyboard();
    this.#content.closingOverlay();
    this.#chat.closingOverlay();
    this.closeViews();
  }

  getChatCtrl(): ChatController {
    return this.#chat;
  }

  /**
   * Closes the overlay of the flow, whose onClose then empties it and resets the state.
   */
  endChoosing(): void {
    this.#content.flowFinished();
  }

  viewVideo(): void {
    // Films play in their bubble.
  }

  isPiluWindowOpen(): boolean {
    return false;
  }

  getChatMenuPiluButton$(): ElementSet {
    return this.#content.getPiluButton$();
  }

  getPayoutStart$(): ElementSet {
    return part(this.#$screen, '.chatFrame');
  }

  getLastOnlineContainer$(): ElementSet {
    return $(null);
  }
}
