/*
 * Draws the card of a chat group: its name and small portraits of some members. It is filled in
 * the constructor and afterwards follows the group through `updateView` until `closeView`. Members
 * aren't patched one by one; any change to them builds all portraits anew. Each portrait is
 * returned at once and gets its painted avatar later.
 */
import { ChatGroupUpdateType } from '../../../contract/codes/chat.ts';
import type { Account } from '../../players/accounts/Account.ts';
import { ClientContext } from '../../players/accounts/ClientContext.ts';
import { AvatarPaintController } from '../../players/avatars/AvatarPaintController.ts';
import { AvatarPaintTarget } from '../../players/avatars/AvatarPaintTarget.ts';
import { $new, type ElementSet } from '../../framework/dom/ElementSet.ts';
import { cssAddress } from '../../framework/dom/safeText.ts';
import { LayoutTarget } from '../../framework/environment/LayoutTarget.ts';
import type { ChatGroupItemData, ChatGroupView } from '../one2one/ChatGroupItemData.ts';
import { chats } from '../one2one/slot.ts';
import { type Notice, Polaroid } from './Polaroid.ts';

const { NAME_CHANGE, DATAJSO_UPDATED, POLAROID_REARRANGED } = ChatGroupUpdateType;

/** The card of a chat group, with up to four of its members. */
export class ChatGroupFriendbarView extends Polaroid implements ChatGroupView {
  readonly #group: ChatGroupItemData;

  /**
   * `super` comes first, since `#group` can't be set before it and both drawing methods read that
   * field.
   */
  constructor(group: ChatGroupItemData, notice?: Notice) {
    super({ id: group.getGroupId(), isGroup: true }, notice);
    this.#group = group;
    this.$item.addClass('friendlist-group');
    this.#showName();
    this.#showMembers();
    // As a notice the card isn't registered with the group, so later changes don't reach it.
    if (!notice) group.addView(this);
  }

  /**
   * `DATAJSO_UPDATED` redraws both parts; a new name leaves the portraits alone, and a new
   * arrangement leaves the name.
   */
  updateView(kind: ChatGroupUpdateType): void {
    if (kind === NAME_CHANGE || kind === DATAJSO_UPDATED) this.#showName();
    if (kind === POLAROID_REARRANGED || kind === DATAJSO_UPDATED) this.#showMembers();
  }

  closeView(): void {
    this.#group.removeView(this);
  }

  /**
   * Passes the id of the group, where the card of a single player passes the account itself.
   */
  protected openChat(): void {
    chats.current?.openOneToMany(this.#group.getGroupId());
  }

  #showName(): void {
    this.$name.text(this.#group.getGroupName());
  }

  /** Each has its place from the start: a picture that comes late, or for members shown before, moves nobody. */
  #showMembers(): void {
    // Without this, each update would add the members again behind those already shown.
    this.$picture.empty();
    for (const account of this.#group.getAccountsForPolaroid().getArray()) {
      this.$picture.append(portraitOf(account));
    }
  }
}

/**
 * Builds one portrait without waiting for its picture, so the order on the card is that of the
 * list and not that in which the avatars are ready.
 */
function portraitOf(account: Account): ElementSet {
  const $portrait = $new('span', 'friendlist-polaroid-inner-thumbnail');
  const mugshot = account.getSquareMugShotImageUrl();
  // A mugshot needs neither pattern nor painting, so the rest is left out.
  if (mugshot) return $portrait.addClass('square-mugshot').css('background-image', cssAddress(mugshot));
  // Whoever changes the player's own background finds it by this class.
  $portrait.addClass(account.getPatternClass());
  $portrait.toggleClass('mymugshot', ClientContext.get().isOwnAccount(account.getAccountId()));
  const pattern = cssAddress(account.getPatternUrl());
  const { FRIEND_BAR_LO, FRIEND_BAR_W320_LO } = AvatarPaintTarget;
  // Always one of the `LO` targets, whatever the graphics setting; the layout alone decides which.
  const target = LayoutTarget.w320.isActive() ? FRIEND_BAR_W320_LO : FRIEND_BAR_LO;
  // No check for a newer avatar is needed here: the callback holds its own portrait, and after a
  // redraw that one is no longer on the card. Until it runs, the portrait has its pattern class
  // but no image set here.
  AvatarPaintController.get().paintAvatar(target, account.getAvatar(), (picture) =>
    $portrait.css('background-image', `${cssAddress(picture)}, ${pattern}`),
  );
  return $portrait;
}
