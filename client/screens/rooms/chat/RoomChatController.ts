/*
 * Ties a room's page to the chat in it. It holds at most one session, made from the first answer
 * or from a push, and hands later pushes on to it. Updates drive the life of the session, while a
 * received line only reaches one that exists. The button that starts a chat shows only to the
 * owner and only while there is no session; starting one makes no session here, as that is left to
 * #update.
 */
import { RoomChatPrivacyType, RoomUpdateType } from '../../../../contract/codes/items.ts';
import { LevelRewardId } from '../../../../contract/codes/levelRewards.ts';
import type { Answer, Pushes } from '../../../../contract/messages.ts';
import { showAlertUsingSimpleTextOverlay } from '../../../framework/dialogs/showConfirm.ts';
import type { ElementSet } from '../../../framework/dom/ElementSet.ts';
import { LayoutTarget } from '../../../framework/environment/LayoutTarget.ts';
import type { Page } from '../../../framework/pages/Page.ts';
import { part } from '../../../framework/pages/template.ts';
import type { Account } from '../../../players/accounts/Account.ts';
import { ClientContext } from '../../../players/accounts/ClientContext.ts';
import { LevelRewardController } from '../../../players/levels/LevelRewardController.ts';
import type { RoomEditor } from '../RoomEditor.ts';
import { createChat } from './createChat.ts';
import { openChoices, privacyChoices } from './openChoices.ts';
import { type ChatPlace, RoomChatSession } from './RoomChatSession.ts';

const NEVER_SAVED_LUMT = 2807;
const REWARD = LevelRewardId.REWARD_USE_ROOMCHAT;

/** The corner of a room's page for its chat: there it begins, goes on, and ends. */
export class RoomChatController {
  readonly #place: ChatPlace;
  readonly #$create: ElementSet;
  readonly #isOwnRoom: boolean;
  /**
   * Undefined while no chat goes on. The start button depends on it, so #showStart has to follow a
   * change.
   */
  #session: RoomChatSession | undefined;
  #isMenuOpen = false;

  constructor(
    $page: ElementSet,
    page: Page,
    editor: RoomEditor,
    owner: Account,
    { session, log }: Pick<Answer<'room.get'>, 'session' | 'log'>,
  ) {
    const $container = part($page, '.room-chat-container');
    this.#place = { page, editor, owner, $container };
    this.#isOwnRoom = ClientContext.get().isOwnAccount(owner.getAccountId());
    this.#$create = part($container, '.room-chat-create').on('click', () => this.#offerToStart());
    const padlock = LevelRewardController.get().decorateElementView(this.#$create, REWARD);
    page.addOnCloseFunction(() => padlock.closeView());
    // Only a chat that was already running on arrival brings a log; one that begins with a push
    // starts without earlier lines.
    if (session) this.#session = new RoomChatSession(this.#place, session, log);
    this.#showStart();
    // The session is looked up for each line, so the listener outlives single sessions, and a line
    // without one is dropped.
    page.addPipeListener('room.chat.receive', (_handle, { msg }) => this.#session?.receivedMessage(msg));
    page.addPipeListener('room.chat.update', (_handle, update) => this.#update(update));
  }

  /** The player has pressed on the room. */
  unFocus(): void {
    this.#session?.unFocus();
  }

  /**
   * Asked of the editor each time and not stored. A room that was never saved has the id 0.
   */
  get #roomId(): number {
    return this.#place.editor.getRoom().getRoomId();
  }

  #update(update: Pushes['room.chat.update']): void {
    // Pushes about other rooms are passed over.
    if (update.rid !== this.#roomId) return;
    if (update.type === RoomUpdateType.CHAT_ENDED) {
      // The session clears up after itself before it is let go; a later push can then build a new
      // one.
      this.#session?.chatEnded(update.mod === true);
      // An update may carry a whole session or just some of its fields. Without a running session
      // the latter is ignored, since there is nothing to apply it to.
      this.#session = undefined;
    } else if (this.#session) this.#session.sessionUpdate(update.session ?? update);
    else if (update.session) this.#session = new RoomChatSession(this.#place, update.session);
    this.#showStart();
  }

  // Starting one

  #showStart(): void {
    this.#$create.toggleClass('hidden', !this.#isOwnRoom || this.#session !== undefined);
  }

  #offerToStart(): void {
    // An open menu is checked first, so a second press does not even reach the level reward.
    if (this.#isMenuOpen || LevelRewardController.get().eatsClick(this.#$create, REWARD)) return;
    if (this.#roomId === 0) {
      showAlertUsingSimpleTextOverlay(NEVER_SAVED_LUMT);
      return;
    }
    this.#isMenuOpen = true;
    const place = LayoutTarget.w320.isActive() ? { x: -50, y: 0, tapX: 0 } : { x: -80, y: 20, tapX: 0 };
    const choices = privacyChoices(Object.values(RoomChatPrivacyType), (type, pin) => this.#start(type, pin));
    // The last callback frees the button again; without it the menu would open only once.
    openChoices(this.#$create, place, choices, () => {
      this.#isMenuOpen = false;
    });
  }

  #start(type: RoomChatPrivacyType, pin?: number): void {
    createChat(this.#place, type, pin, ({ isCustom, errorText, errorHeader }) => {
      // A refusal without isCustom brings up no dialog here.
      if (isCustom) showAlertUsingSimpleTextOverlay(errorText ?? NEVER_SAVED_LUMT, errorHeader);
    });
  }
}
