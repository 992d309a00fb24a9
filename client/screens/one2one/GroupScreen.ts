/*
 * Holds what group chats share: the group's name, its member buttons and the reaction to joining
 * and leaving. The screen registers as a view with its group and with the store; the group reports
 * changes through updateView, the store reports removal and return through updateRemoved and
 * updateAdded. #showRole builds the parts that differ between owner and member, and both the
 * constructor and updateAdded go through it. Changes are sent to the server and not applied here.
 * A subclass supplies the chat controller and has to call closeViews when it closes.
 */
import { ChatGroupUpdateType } from '../../../contract/codes/chat.ts';
import { SeeWhoContentType } from '../../../contract/codes/walls.ts';
import { ClientContext } from '../../players/accounts/ClientContext.ts';
import { tellRefusal } from '../../framework/dialogs/tellRefusal.ts';
import { $, $new, type ElementSet } from '../../framework/dom/ElementSet.ts';
import { part } from '../../framework/pages/template.ts';
import { pavrin } from '../../framework/pavrin.ts';
import { Lumt } from '../../framework/texts/Lumt.ts';
import { friends } from '../friendbar/slot.ts';
import { SeeWhoController } from '../seewho/SeeWhoController.ts';
import type { ChatController } from './ChatController.ts';
import { ChatGroupDataStore, type ChatGroupStoreView } from './ChatGroupDataStore.ts';
import type { ChatGroupItemData, ChatGroupView } from './ChatGroupItemData.ts';
import { ChatGroupSettingsMenuController } from './ChatGroupSettingsMenuController.ts';
import type { ChatMsg } from './ChatMsg.ts';
import type { ChatScreen } from './ChatScreen.ts';
import { leaveGroup } from './leaveGroup.ts';

/**
 * In characters. It limits typing in the owner's field; a name that comes from the group is shown
 * uncut.
 */
const LONGEST_NAME = 15;

/** What every group chat has: its name, which the owner changes, and the buttons for its members. */
export abstract class GroupScreen implements ChatScreen, ChatGroupView, ChatGroupStoreView {
  /**
   * Replaced in updateAdded, so read it anew each time and don't keep a copy.
   */
  protected group: ChatGroupItemData;
  #isOwner = false;
  readonly #$frame: ElementSet;
  /**
   * Empty until #showRole puts in an input for the owner or a plain div for the others.
   */
  #$name = $(null);
  #isMenuOpen = false;

  /**
   * Throws for a group that the store doesn't hold. It calls none of the abstract methods itself,
   * because the fields of a subclass don't exist yet at this point.
   */
  constructor($frame: ElementSet, groupId: number) {
    const group = ChatGroupDataStore.get().getChatGroup(groupId);
    if (!group) throw new Error(`There is no group ${groupId}`);
    this.group = group;
    this.#$frame = $frame;
    part($frame, '.chat-addMemberBtn').on('click', () => this.#addMembers());
    part($frame, '.chat-settingsBtn').on('click', () => this.#openSettings());
    this.#showRole();
    group.addView(this);
    ChatGroupDataStore.get().addView(this);
  }

  abstract getChatCtrl(): ChatController;
  abstract viewVideo(message: ChatMsg): void;
  abstract isPiluWindowOpen(): boolean;
  abstract getChatMenuPiluButton$(): ElementSet;
  abstract getPayoutStart$(): ElementSet;
  abstract getLastOnlineContainer$(): ElementSet;
  abstract endChoosing(): void;

  getRecepientId(): number {
    return this.group.getGroupId();
  }

  isGroupChat(): boolean {
    return true;
  }

  getRecepientName(): string {
    return this.group.getGroupName();
  }

  getOtherModelAccount(): null {
    return null;
  }

  recepientIsCommercial(): boolean {
    return false;
  }

  isNonInteractable(): boolean {
    return false;
  }

  isFriendApplicationAllowed(): boolean {
    return false;
  }

  /** Limited accounts join no group, but whoever loses the yes for words stays in theirs. */
  chatDisabledByTeskuLite(): boolean {
    return ClientContext.get().getAccount().isTeskuLite();
  }

  /**
   * In a group no friendship is needed for pictures and films.
   */
  forceAllowMedia(): boolean {
    return true;
  }

  setFriendBtn(): void {
    // A group is nobody's friend.
  }

  sendChatMsg(message: ChatMsg, onSuccess?: () => void): void {
    this.getChatCtrl().sendChatMsg(message, onSuccess);
  }

  updateView(kind: ChatGroupUpdateType, _accountIds?: readonly number[]): void {
    const { NAME_CHANGE, DATAJSO_UPDATED } = ChatGroupUpdateType;
    // Other kinds of change leave the name alone and are ignored here.
    if (kind === NAME_CHANGE || kind === DATAJSO_UPDATED) this.#showName();
  }

  /** The player was removed and is back: the chat goes on where it stands. */
  updateAdded(group: ChatGroupItemData): void {
    // Compared by id, because the group may come back as a new object. The view then moves from
    // the old object to the new one, or later changes would not reach this screen.
    if (group.getGroupId() !== this.getRecepientId()) return;
    this.group.removeView(this);
    this.group = group;
    group.addView(this);
    // The role is worked out again and the name element rebuilt, which also gets rid of the
    // disabled field that updateRemoved left to an owner.
    this.#showRole();
    this.#$frame.removeClass('isOver');
    this.getChatCtrl().enableChatInputField();
    this.updateView(ChatGroupUpdateType.DATAJSO_UPDATED);
  }

  /** The player was removed, or the group was deleted: what was said can still be read. */
  updateRemoved(group: ChatGroupItemData): void {
    // Compared by object, unlike in updateAdded: a removal that concerns an object this screen has
    // already replaced is ignored.
    if (group !== this.group) return;
    // Members who don't own the group have no input, so for them the search finds nothing to
    // disable.
    this.#$frame.addClass('isOver').find('.chat-groupName-input').attr('disabled', '');
    this.getChatCtrl().endMembership();
    this.updateView(ChatGroupUpdateType.MEMBER_REMOVED, [ClientContext.get().getAccountId()]);
  }

  /**
   * The button is taken out of the page for good; nothing in this class puts it back.
   */
  closeActions(): void {
    this.#$frame.find('.chat-mediaBtn').remove();
  }

  /**
   * Undoes both registrations of the constructor. Without it the group and the store would go on
   * calling a closed screen.
   */
  protected closeViews(): void {
    this.group.removeView(this);
    ChatGroupDataStore.get().removeView(this);
  }

  // The name

  #makeNameField(): ElementSet {
    const $field = $new('input', 'chat-groupName-input field')
      .attr('maxlength', LONGEST_NAME)
      .attr('autocomplete', 'off')
      .attr('aria-label', Lumt.get(6136));
    return $field
      .on('blur', () => this.#rename(String($field.val())))
      .on('keydown', (event) => {
        // Enter just leaves the field, and the blur handler sends the name. Sending here as well
        // would make two requests.
        if ((event as KeyboardEvent).key === 'Enter') $field.get()?.blur();
      });
  }

  #showName(): void {
    const name = this.group.getGroupName();
    // An input shows its value and a div its text, so this must match the element that #showRole
    // made.
    if (this.#isOwner) this.#$name.val(name);
    else this.#$name.text(name);
  }

  /** The push that follows shows the new name, a refusal the old one. */
  #rename(name: string): void {
    const request = { groupId: this.getRecepientId(), name };
    pavrin.getGlobalPage().pipeRequest('chat.chatgroup.rename', request, undefined, (_handle, error) => {
      this.#showName();
      tellRefusal(error);
    });
  }

  // The members

  /** The owner changes the group, the others can leave it. */
  #showRole(): void {
    // Ownership is read here and kept in #isOwner; a later change of owner shows when this method
    // runs again.
    this.#isOwner = ClientContext.get().isOwnAccount(this.group.getOwnerAccountId());
    this.#$name = this.#isOwner ? this.#makeNameField() : $new('div', 'chat-groupName-text mediumText boldText');
    part(this.#$frame, '.chat-groupName').empty().append(this.#$name);
    this.#showName();
    // The empty value removes the inline style, so the stylesheet decides again how the button is
    // displayed.
    part(this.#$frame, '.chat-addMemberBtn').css('display', this.#isOwner ? '' : 'none');
    part(this.#$frame, '.chat-settingsBtn')
      .attr('aria-label', Lumt.get(this.#isOwner ? 6137 : 1669))
      .empty()
      .append($new('i', this.#isOwner ? 'glyph glyph-gear' : 'icon icon-leave'));
  }

  #openSettings(): void {
    if (!this.#isOwner) {
      leaveGroup(this.getRecepientId());
      return;
    }
    // A second press while the menu is open does nothing; the callback given to open() clears the
    // flag.
    if (this.#isMenuOpen) return;
    this.#isMenuOpen = true;
    const $settings = part(this.#$frame, '.chat-settingsBtn');
    new ChatGroupSettingsMenuController(this.group).open($settings, () => (this.#isMenuOpen = false));
  }

  #addMembers(): void {
    // Friends whose accounts are limited, commercial or not interactable are dropped first, then
    // those already in the group. Of friends 5, 7 and 9, with 7 limited and 9 a member, just 5 is
    // offered and the list is created with a count of 1. Without a friend bar the list is empty.
    const candidates = (friends.current?.getFriendAccounts() ?? [])
      .filter((one) => !one.isTeskuLite() && !one.isCommercialCharacter() && !one.isNonInteractable())
      .map((one) => one.getAccountId())
      .filter((id) => !this.group.isPartOfGroup(id));
    // Runs with the accounts that were picked. The same request can also remove members, so kicked
    // is sent empty.
    const add = (joining: readonly number[]) => {
      const request = { groupId: this.getRecepientId(), joining: [...joining], kicked: [] };
      pavrin
        .getGlobalPage()
        .pipeRequest('chat.chatgroup.memberedit', request, undefined, (_handle, error) => tellRefusal(error));
    };
    const list = new SeeWhoController(0, SeeWhoContentType.GROUP_CHAT_ADD, candidates.length);
    list.setAccountList(candidates, Lumt.get(1104), add, Lumt.get(1678));
  }
}
