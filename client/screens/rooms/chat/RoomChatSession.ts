/*
 * Runs the chat of one room on its page: it adds the bar, the log and the info button, and
 * registers with the editor and the account store. `sessionUpdate` is the centre, for the guest
 * list it takes in decides whether the player is joined. Lines pass through #add, which waits for
 * the writer's account and then feeds bubbles and log. Moves are shown at once through ChatGuests
 * and reported afterwards. `chatEnded` undoes what the constructor set up, and the session is of
 * no use after it.
 */
import { RoomChatMessageType, RoomChatPrivacyType } from '../../../../contract/codes/items.ts';
import { TrackableFeature } from '../../../../contract/codes/startUp.ts';
import { SeeWhoContentType } from '../../../../contract/codes/walls.ts';
import type { RoomChatLine, RoomChatSessionData } from '../../../../contract/roomChat.ts';
import { showConfirm } from '../../../framework/dialogs/showConfirm.ts';
import { SimpleTextOverlay } from '../../../framework/dialogs/SimpleTextOverlay.ts';
import { tellRefusal } from '../../../framework/dialogs/tellRefusal.ts';
import { $new, type ElementSet } from '../../../framework/dom/ElementSet.ts';
import { LayoutTarget } from '../../../framework/environment/LayoutTarget.ts';
import { OverlayController } from '../../../framework/overlays/OverlayController.ts';
import type { Page } from '../../../framework/pages/Page.ts';
import { part, template } from '../../../framework/pages/template.ts';
import { startInterval, startTimeout, stopTimer, type Timer } from '../../../framework/pages/timers.ts';
import { Lumt } from '../../../framework/texts/Lumt.ts';
import { FeatureUsageTracker } from '../../../framework/util/FeatureUsageTracker.ts';
import type { Account } from '../../../players/accounts/Account.ts';
import { AccountDataStore } from '../../../players/accounts/AccountDataStore.ts';
import { ClientContext } from '../../../players/accounts/ClientContext.ts';
import { Emojis } from '../../keyboard/Emojis.ts';
import { mainMenu } from '../../mainmenu/slot.ts';
import { PRIVACY } from '../../seewho/privacy.ts';
import { SeeWhoController } from '../../seewho/SeeWhoController.ts';
import type { PaintBounds, RoomChat } from '../RoomChat.ts';
import type { RoomEditor } from '../RoomEditor.ts';
import type { RoomPlacedAvatar } from '../RoomPlacedAvatar.ts';
import { ChatBar } from './ChatBar.ts';
import { ChatGuests } from './ChatGuests.ts';
import { ChatLog } from './ChatLog.ts';
import { createChat } from './createChat.ts';
import { type Choice, openChoices, privacyChoices } from './openChoices.ts';
import { PinLockOverlay } from './PinLockOverlay.ts';

export const getRoomChatLog$ = template('.room-chat-log-wrapper');
export const getRoomChatInfoButton$ = template('.room-chat-info-btn');

const { PUBLIC, PINCODE } = RoomChatPrivacyType;
const TIME_OUT_LUMT = 2809;
const HERE_NOW_LUMT = 2778;
const NOTE_LUMT = 2056;
/**
 * Takes the place of the words when a line comes without any.
 */
const NO_WORDS = '…';

export interface ChatPlace {
  page: Page;
  editor: RoomEditor;
  /** Of the room. */
  owner: Account;
  /**
   * Receives the elements of the chat, and the class `joined` while the player takes part.
   */
  $container: ElementSet;
}

/** The chat that is going on in the room on the screen. Whoever looks in sees its guests; who joins it talks with them. */
export class RoomChatSession implements RoomChat {
  readonly #place: ChatPlace;
  readonly #roomId: number;
  readonly #guests: ChatGuests;
  readonly #bar: ChatBar;
  readonly #log: ChatLog;
  readonly #$info = getRoomChatInfoButton$();
  readonly #$elements: readonly ElementSet[];
  /** Who has written what this player could read. */
  readonly #writers = new Set<number>();
  /** Takes old words from over the heads. */
  readonly #clock: Timer;
  /**
   * Holds until an update brings a type of its own.
   */
  #privacy: RoomChatPrivacyType = PUBLIC;
  /**
   * Account ids from `guestsR`, kept only to be handed to the guest list.
   */
  #recent: readonly number[] = [];
  /**
   * Changed only in #showJoined, so that the log and the container's class stay in step with it.
   */
  #isJoined = false;
  #isMenuOpen = false;

  constructor(place: ChatPlace, session: Partial<RoomChatSessionData>, lines: readonly RoomChatLine[] = []) {
    const { page, editor, owner, $container } = place;
    const $log = getRoomChatLog$();
    this.#place = place;
    // Taken once: a session belongs to one room for as long as it lives.
    this.#roomId = editor.getRoom().getRoomId();
    this.#guests = new ChatGuests(editor);
    this.#bar = new ChatBar(page, this.#roomId, ($button) => this.#openSettings($button));
    this.#log = new ChatLog($log, owner);
    this.#$info.on('click', () => this.#openGuestList());
    this.#$elements = [this.#bar.$element, $log, this.#$info];
    if (ClientContext.get().getAccount().hasModeratorPermissions()) {
      this.#log.observe();
      // The button joins the list before the loop below, which puts it on the page; chatEnded
      // removes it through the same list. In their own room moderators have no such button, as the
      // settings let them close the chat.
      if (!this.#isOwnRoom) this.#$elements = [...this.#$elements, this.#timeOutButton()];
    }
    for (const $element of this.#$elements) $container.append($element);

    // Registered before the first sessionUpdate, so that the editor already knows the session when
    // it is told to paint.
    editor.setRoomChatSession(this);
    AccountDataStore.get().setRoomChatSession(this);
    // The store is not tied to this page, so it has to let go of the session when the page closes.
    page.addOnCloseFunction(() => AccountDataStore.get().setRoomChatSession(null));
    this.#clock = startInterval(() => this.#guests.dropOldWords(), 1000, page);
    // Has to come before the log is read: #add looks at #isJoined and #privacy, and a guest's old
    // lines would be left out if the player did not count as joined yet.
    this.sessionUpdate(session);
    this.#readLog(lines);
  }

  get #isOwnRoom(): boolean {
    return ClientContext.get().isOwnAccount(this.#place.owner.getAccountId());
  }

  // Who is there

  isJoined(): boolean {
    return this.#isJoined;
  }

  getRoomId(): number {
    return this.#roomId;
  }

  getPrivacyType(): RoomChatPrivacyType {
    return this.#privacy;
  }

  /**
   * Stays true after the writer has left, as nothing is taken out of the set.
   */
  hasUserChatted(accountId: number): boolean {
    return this.#writers.has(accountId);
  }

  getRoomPlacedAvatars(): readonly RoomPlacedAvatar[] {
    return this.#guests.all;
  }

  getAvatarOnFloorGridPos(gridX: number, gridY: number): RoomPlacedAvatar | undefined {
    return this.#guests.findAt(gridX, gridY);
  }

  /** A guest has changed their clothes. */
  accountUpdated(account: Account): void {
    this.#guests.dress(account);
  }

  /** What is missing stays as it was. */
  sessionUpdate({ priv, guests, guestsR }: Partial<RoomChatSessionData>): void {
    // Compared with undefined because 0 is a valid type; a negative one leaves the privacy as it
    // was.
    if (priv !== undefined && priv >= 0) this.#privacy = priv;
    if (guests) this.#guests.update(guests);
    if (guestsR) this.#recent = guestsR;
    // The guest list has the last word: a player found in it is joined even without having asked
    // from here, and one missing from it is taken out.
    const isGuest = this.#guests.has(ClientContext.get().getAccountId());
    if (isGuest && !this.#isJoined) this.join();
    else if (!isGuest && this.#isJoined) this.unJoin();
    this.#showInfo();
    this.#place.editor.paint();
  }

  #showInfo(): void {
    const count = this.#guests.all.length;
    part(this.#$info, '.number').text(count);
    part(this.#$info, '.icon').attr('class', `icon icon-${PRIVACY[this.#privacy].icon}`);
    this.#$info.attr('aria-label', `${Lumt.get(HERE_NOW_LUMT)}: ${count}`);
  }

  #openGuestList(): void {
    const list = new SeeWhoController(0, SeeWhoContentType.ROOM_CHAT, 0);
    // The ids are a copy of this moment; later comings and goings do not change it.
    list.setRoomChatLists(this.#guests.ids, this.#recent, this.#roomId, this.#isJoined, this);
  }

  // Coming and going

  tryJoin(): void {
    // The owner is not asked for the code of their own room.
    if (this.#privacy === PINCODE && !this.#isOwnRoom) PinLockOverlay.ask((pin) => this.#askToJoin({ pin }));
    else this.#askToJoin({});
  }

  #askToJoin(code: { pin?: number }): void {
    const { page, editor } = this.#place;
    page.pipeRequest(
      'room.chat.join',
      editor.applyLastXYAngleToJso({ rid: this.#roomId, ...code }),
      () => this.join(),
      (_handle, { isCustom, errorText }) => {
        // A refusal that lacks isCustom or a text passes without a word.
        if (isCustom && errorText) SimpleTextOverlay.openOverlay({ header: NOTE_LUMT, body: errorText });
      },
    );
  }

  join(): void {
    // One joining can lead here twice, through the answer to the request and through
    // sessionUpdate. Without this check the overlays would be closed and the tracking started a
    // second time.
    if (this.#isJoined) return;
    const { ROOM_CHAT_OWN, ROOM_CHAT_GUEST } = TrackableFeature;
    this.#showJoined(true);
    // Takes away what was open on the way in, such as the guest list.
    OverlayController.get().closeAll();
    FeatureUsageTracker.get().startTracking(this.#isOwnRoom ? ROOM_CHAT_OWN : ROOM_CHAT_GUEST);
    // Put off for a turn because the log has only just been shown. When the constructor leads
    // here, the old lines are not even read yet.
    startTimeout(() => this.#log.scrollToEnd(), 0, this.#place.page);
    mainMenu.current?.hideRoomChatBtn();
  }

  /**
   * Guests and bubbles stay, for the player can still look on.
   */
  unJoin(): void {
    this.#showJoined(false);
  }

  #showJoined(isJoined: boolean): void {
    this.#isJoined = isJoined;
    this.#log.show(isJoined);
    this.#place.$container.toggleClass('joined', isJoined);
  }

  chatEnded(isByModerator: boolean): void {
    const { editor } = this.#place;
    // Stopped by hand, since the page stays open after the chat and would let the clock run on.
    stopTimer(this.#clock);
    // An empty list makes everybody leave, which also takes them out of the editor's action
    // indicators.
    this.#guests.update([]);
    // The bar calls this again when the page closes, so it has to bear being called twice.
    this.#bar.destroy();
    for (const $element of this.#$elements) $element.remove();
    // Asked before #showJoined clears the flag: those who only looked in get no message.
    if (this.#isJoined) {
      const body = `${isByModerator ? 'By a moderator' : ''} (NoLumt)`;
      SimpleTextOverlay.openOverlay({ header: 'Chat ended', body });
    }
    this.#showJoined(false);
    editor.setRoomChatSession(null);
    AccountDataStore.get().setRoomChatSession(null);
    // Painted last, when the guests are gone and the editor has let go of the session, so that no
    // figure is left standing.
    editor.paint();
  }

  // What is said

  /** What was said before the player came stands in the log alone. */
  #readLog(lines: readonly RoomChatLine[]): void {
    if (lines.length === 0) return;
    // Asks for each writer once and for all of them together: lines by 5, 7 and 5 ask for 5 and 7.
    // The lines are added only when the answer is there, in their old order.
    AccountDataStore.get().getAccounts([...new Set(lines.map(({ a }) => a))], () => {
      // False keeps old words from rising over heads and the view from moving with each line; one
      // scroll follows at the end.
      for (const line of lines) this.#add(line, false);
      this.#log.scrollToEnd();
    });
  }

  receivedMessage(line: RoomChatLine): void {
    this.#add(line, true);
  }

  /** Whoever only looks in sees words over heads, and no log; but moderators read what is public. */
  #add({ a: writer, t: kind, m = NO_WORDS }: RoomChatLine, isLive: boolean): void {
    const isModerator = ClientContext.get().getAccount().hasModeratorPermissions();
    // Settled before the account is asked for, so a line is judged by how things stood when it
    // came, even if the player joins or leaves meanwhile.
    const isVisible = this.#isJoined || (isModerator && this.#privacy === PUBLIC);
    AccountDataStore.get().getAccount(writer, (author) => {
      // A line whose writer can't be found leaves neither bubble nor entry.
      if (!author) return;
      const isText = kind === RoomChatMessageType.TEXT;
      // Other kinds carry no words from here; the log makes their sentence from the kind and the
      // author.
      const words = isText ? Emojis.get().replaceSmileysWithEmoticons(m) : '';
      if (isText && isLive) this.#guests.say(writer, words);
      if (!isVisible) return;
      if (isText) this.#writers.add(writer);
      this.#log.add(author, kind, words, isLive);
    });
  }

  paintSpeechBubbles(context: CanvasRenderingContext2D, bounds: PaintBounds): void {
    this.#guests.paintSpeechBubbles(context, bounds);
  }

  unFocus(): void {
    this.#bar.unFocus();
  }

  // What players do

  sendAvatarMoveTo(x: number, y: number, a: number): void {
    if (!this.#isJoined) return;
    // Moves the player's own figure before the realm has answered. `finish` has to run once for
    // each step, after a refusal too: as long as the count in ChatGuests is above zero, the
    // realm's position for the player is ignored. After two quick steps the count is 2, and the
    // first answer still leaves it at 1.
    const finish = this.#guests.step(x, y, a);
    this.#place.page.pipeRequest('room.chat.action', { rid: this.#roomId, x, y, a }, finish, (_handle, refusal) => {
      finish();
      tellRefusal(refusal);
    });
  }

  #tell(message: 'room.chat.leave' | 'room.chat.close' | 'room.chat.timeout'): void {
    const { page } = this.#place;
    // Nothing happens here on success; the session changes when sessionUpdate or chatEnded is
    // called.
    page.pipeRequest(message, { rid: this.#roomId }, undefined, (_handle, refusal) => tellRefusal(refusal));
  }

  #openSettings($button: ElementSet): void {
    // Keeps a second press from opening another menu over the first.
    if (this.#isMenuOpen) return;
    this.#isMenuOpen = true;
    const place = LayoutTarget.w320.isActive() ? { x: -26, y: 0, tapX: 0 } : { x: -50, y: 20, tapX: 0 };
    openChoices($button, place, this.#settings(), () => {
      this.#isMenuOpen = false;
    });
  }

  /**
   * Built anew for each opening, so it fits the present privacy. In a public chat the owner is not
   * offered PUBLIC again; in one with a code every type is there, PINCODE included. Only the owner
   * can change the terms or close the chat; a moderator who is a guest gets the time-out instead.
   */
  #settings(): Choice[] {
    const leave: Choice = { lumt: 1669, icon: 'leave', onChosen: () => this.#tell('room.chat.leave') };
    if (!this.#isOwnRoom) {
      const isModerator = ClientContext.get().getAccount().hasModeratorPermissions();
      const timeOut: Choice = { lumt: TIME_OUT_LUMT, icon: 'endchat', onChosen: () => this.#askForTimeOut() };
      return isModerator ? [leave, timeOut] : [leave];
    }
    // A code can be changed.
    const others = Object.values(RoomChatPrivacyType).filter((type) => type === PINCODE || type !== this.#privacy);
    return [
      ...privacyChoices(others, (type, pin) => createChat(this.#place, type, pin, tellRefusal)),
      { lumt: 2811, icon: 'endchat', onChosen: () => this.#tell('room.chat.close') },
      leave,
    ];
  }

  #timeOutButton(): ElementSet {
    return $new('button', 'room-chat-timeout button button-small', Lumt.get(TIME_OUT_LUMT))
      .attr('type', 'button')
      .on('click', () => this.#askForTimeOut());
  }

  /**
   * Reached from the button and from the settings alike. The request is sent only from the
   * callback given to the dialog.
   */
  #askForTimeOut(): void {
    const end = () => this.#tell('room.chat.timeout');
    showConfirm(Lumt.get(2814), Lumt.get(TIME_OUT_LUMT), Lumt.get(1073), Lumt.get(1074), end);
  }
}
