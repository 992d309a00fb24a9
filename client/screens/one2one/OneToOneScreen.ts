/*
 * Holds what the chats between two share: the partner, the player's own account and the rules for
 * who may write. Subclasses bring the chat controller and the elements, and the methods here reach
 * them through getChatCtrl and showFriendship. As a view of the partner's account, the screen
 * passes a changed name on to the chat. closeField sets the writing field at the start, and
 * setFriendBtn adjusts it when the friendship changes.
 */
import type { Account, AccountView } from '../../players/accounts/Account.ts';
import { ClientContext } from '../../players/accounts/ClientContext.ts';
import { roomAddress } from '../../players/links/roomButton.ts';
import type { ElementSet } from '../../framework/dom/ElementSet.ts';
import type { ChatController } from './ChatController.ts';
import type { ChatMsg } from './ChatMsg.ts';
import type { ChatScreen } from './ChatScreen.ts';

/** What every chat between two knows of the partner, and who may write to whom. */
export abstract class OneToOneScreen implements ChatScreen, AccountView {
  readonly partner: Account;
  protected readonly me = ClientContext.get().getAccount();

  constructor(partner: Account) {
    this.partner = partner;
    // The partner keeps this screen among its views until closeViews removes it, so a subclass has
    // to call that when it closes.
    partner.addView(this);
  }

  abstract getChatCtrl(): ChatController;
  abstract viewVideo(message: ChatMsg): void;
  abstract isPiluWindowOpen(): boolean;
  abstract getChatMenuPiluButton$(): ElementSet;
  abstract getPayoutStart$(): ElementSet;
  abstract getLastOnlineContainer$(): ElementSet;
  abstract endChoosing(): void;
  abstract closeActions(isPartnerGone: boolean): void;
  abstract chatDisabledByTeskuLite(): boolean;
  /** The friend button follows the friendship. */
  protected abstract showFriendship(): void;

  /** The partner may have a new name. */
  updateView(): void {
    this.getChatCtrl().showRecepientName();
  }

  $getInactiveView(): null {
    return null;
  }

  protected closeViews(): void {
    this.partner.removeView(this);
  }

  getRecepientId(): number {
    return this.partner.getAccountId();
  }

  isGroupChat(): boolean {
    return false;
  }

  getRecepientName(): string {
    return this.partner.getName();
  }

  recepientIsCommercial(): boolean {
    return this.partner.isCommercialCharacter();
  }

  isNonInteractable(): boolean {
    return this.partner.isNonInteractable();
  }

  getOtherModelAccount(): Account {
    return this.partner;
  }

  isFriendApplicationAllowed(): boolean {
    return !this.partner.isFriend();
  }

  forceAllowMedia(): boolean {
    return this.recepientIsCommercial() || this.#isStaffHere();
  }

  sendChatMsg(message: ChatMsg, onSuccess?: () => void): void {
    this.getChatCtrl().sendChatMsg(message, onSuccess);
  }

  /** A guide reads nothing, friend or not. */
  setFriendBtn(): void {
    const chat = this.getChatCtrl();
    if (!this.isNonInteractable()) {
      // A friend opens the field. A stranger closes it, except where the partner is commercial or
      // either side has moderator permissions: then it stays as it was.
      if (this.partner.isFriend()) chat.enableChatInputField();
      else if (!this.recepientIsCommercial() && !this.#isStaffHere()) chat.disableChatInputField(true);
    }
    this.showFriendship();
  }

  /** Closes the field where the partner can't be written to. Some accounts write to strangers, too. */
  protected closeField(writesToStrangers: boolean): void {
    const { partner } = this;
    // Commercial partners leave at once, so not even a non-interactable one has its field closed
    // here.
    if (partner.isCommercialCharacter()) return;
    const isOpen = partner.isFriend() || writesToStrangers || partner.isModerator();
    // The argument says whether the two are strangers. An ordinary stranger makes isOpen false and
    // closes the field with true; a non-interactable friend closes it with false; a stranger who
    // is a moderator leaves it open if interactable.
    if (partner.isNonInteractable() || !isOpen) this.getChatCtrl().disableChatInputField(!partner.isFriend());
  }

  getProfileAddress(): string {
    const isGuide = this.isNonInteractable();
    // Account 42 gives /walls/wallm.fjor&accountId=42, with &noninteractable=1 after it for a
    // guide.
    return `/walls/wallm.fjor&accountId=${this.getRecepientId()}${isGuide ? '&noninteractable=1' : ''}`;
  }

  getRoomAddress(): string {
    return roomAddress(undefined, this.getRecepientId());
  }

  #isStaffHere(): boolean {
    return this.me.hasModeratorPermissions() || this.partner.hasModeratorPermissions();
  }
}
