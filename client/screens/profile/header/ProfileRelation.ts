/*
 * Keeps friend state, block mask and friend count of one profile and draws the counter and the
 * buttons from them. Pushes from the server overwrite these fields. Blocking, unblocking and
 * ending a friendship change them before the request goes out, and #tell then draws, sends, and
 * refreshes the view on failure. Asking for a friendship is different: the other side may still
 * have to agree, so an ordinary player isn't marked as a friend at once.
 */
import { AccountRelation, BlockMask, UserReportContentType } from '../../../../contract/codes/accounts.ts';
import type { Pushes } from '../../../../contract/messages.ts';
import type { ProfileAnswer } from '../../../../contract/profile.ts';
import { showAlert } from '../../../framework/dialogs/showAlert.ts';
import { showConfirm } from '../../../framework/dialogs/showConfirm.ts';
import type { ElementSet } from '../../../framework/dom/ElementSet.ts';
import { part } from '../../../framework/pages/template.ts';
import { pavrin } from '../../../framework/pavrin.ts';
import { Lumt } from '../../../framework/texts/Lumt.ts';
import type { TextId } from '../../../framework/texts/TextId.ts';
import { handleError } from '../../../framework/util/ErrorUtils.ts';
import { askToEndFriendship, showFriendship } from '../../../players/accounts/friendship.ts';
import { checkAllowReport } from '../../reports/checkAllowReport.ts';
import { SeeWhoController } from '../../seewho/SeeWhoController.ts';
import type { ProfileView } from '../ProfileView.ts';

/**
 * The messages #tell can send; the account id is the whole of what goes with them.
 */
type Breach = 'friendship.relation.break' | 'friendship.account.block' | 'friendship.account.unblock';

const { NOT_BLOCKED, HAS_BLOCKED } = BlockMask;

/**
 * With the hidden attribute its presence counts and not its value, so '' hides, and null is passed
 * to show.
 */
const hide = ($button: ElementSet, isHidden: boolean) => $button.attr('hidden', isHidden ? '' : null);

/**
 * How the player and the owner of a profile stand to each other: friends, strangers, blocked. What the player changes shows at
 * once; when the server refuses, the profile is loaded anew.
 */
export class ProfileRelation {
  readonly #view: ProfileView;
  readonly #$counter: ElementSet;
  readonly #$friendship: ElementSet;
  readonly #$unblock: ElementSet;
  #isFriend: boolean;
  #blockMask: number;
  #friendCount: number;
  #isListOpen = false;

  constructor(view: ProfileView, { blockMask, friendCount }: ProfileAnswer) {
    const { $header, account, isOwn } = view;
    this.#view = view;
    // On the own profile this stays false, whatever the account says.
    this.#isFriend = !isOwn && account.isFriend();
    this.#blockMask = blockMask;
    this.#friendCount = friendCount;
    this.#$counter = part($header, '.profile-friends').on('click', () => this.#openList());
    this.#$friendship = part($header, '.profile-befriend').on('click', () => {
      // The state is read at the press, so one button serves both ways as the relation changes.
      if (this.#isFriend) this.#askToUnfriend();
      else this.#askToBefriend();
    });
    this.#$unblock = part($header, '.profile-unblock').on('click', () => this.askToUnblock());
    this.#draw();
  }

  hasBlocked(): boolean {
    return (this.#blockMask & HAS_BLOCKED) !== 0;
  }

  // What others do

  takeFriendCount({ friendCount, otherAccountId, friendCountOther }: Pushes['friendship.friendcount.push']): void {
    // Counts arrive as totals and replace the old number, so a push that follows #part doesn't
    // subtract a second time. On another's profile the push must name its owner: with account 7 on
    // show, a push about account 9 leaves the count alone.
    if (this.#view.isOwn) this.#friendCount = friendCount;
    else if (otherAccountId === this.#view.account.getAccountId()) this.#friendCount = friendCountOther;
    this.#draw();
  }

  takeRelation({ account, accountRelation, blockMask }: Pushes['friendbar.friends.relationChange']): void {
    if (this.#view.isOwn || account.accountId !== this.#view.account.getAccountId()) return;
    this.#isFriend = accountRelation === AccountRelation.FRIEND;
    // The mask is believed only together with the relation BLOCKED; with another relation it is
    // reset, whatever the push carries.
    this.#blockMask = accountRelation === AccountRelation.BLOCKED ? blockMask : NOT_BLOCKED;
    this.#draw();
  }

  // What the player does

  report(): void {
    this.#view.closeBubble();
    checkAllowReport(this.#view.account.getAccountId(), UserReportContentType.PROFILE);
  }

  askToBlock(): void {
    this.#confirm(1180, 1115, 1073, () => {
      // Adds one bit and keeps whatever else the mask holds.
      this.#blockMask |= HAS_BLOCKED;
      // Blocking ends a friendship too. #tell has to come last, because it draws the fields
      // changed here.
      this.#part();
      this.#tell('friendship.account.block');
    });
  }

  askToUnblock(): void {
    this.#confirm(1181, 1116, 1073, () => {
      // Clears that one bit. Should another still be set, the unblock button goes but the
      // friendship button stays hidden, since #draw compares the whole mask.
      this.#blockMask &= ~HAS_BLOCKED;
      this.#tell('friendship.account.unblock');
    });
  }

  #askToUnfriend(): void {
    askToEndFriendship(this.#view.account, () => {
      this.#part();
      this.#tell('friendship.relation.break');
    });
  }

  #askToBefriend(): void {
    this.#confirm(1177, 1865, 1067, () => this.#befriend());
  }

  #befriend(): void {
    const { account } = this.#view;
    const name = account.getName();
    pavrin.getPage().pipeRequest(
      'friendship.request.send',
      { receiverId: account.getAccountId() },
      (_handle, { autoAccepted, alreadyRequestedFriendship }) => {
        // The name is given as a function because replace would read signs such as $& in a plain
        // string as patterns.
        if (alreadyRequestedFriendship) handleError(Lumt.get(1673).replace('$NAME$', () => name));
        else if (account.isCommercialCharacter()) this.#isFriend = true;
        // With `autoAccepted` the other had asked already.
        else showAlert(Lumt.get(autoAccepted ? 1811 : 1178).replace('$AVATAR$', () => name));
      },
      (_handle, { alreadyFriends, errorText = '' }) => {
        if (alreadyFriends) showAlert(Lumt.get(1338), Lumt.get(1866));
        else handleError(errorText);
        return true;
      },
    );
  }

  /** They are friends no longer. */
  #part(): void {
    // Keeps the count right when there was no friendship: blocking a friend turns 12 into 11,
    // blocking a stranger leaves 12.
    if (this.#isFriend) this.#friendCount--;
    this.#isFriend = false;
  }

  #tell(message: Breach): void {
    this.#draw();
    this.#view.closeBubble();
    const accountId = this.#view.account.getAccountId();
    // No handler for success is passed, as the new state is on the page already.
    pavrin.getPage().pipeRequest(message, { accountId }, undefined, () => this.#view.refresh());
  }

  #confirm(question: TextId, title: TextId, yes: TextId, onYes: () => void): void {
    const words = Lumt.get(question).replace('$AVATAR$', () => this.#view.account.getNameFiltered());
    showConfirm(words, Lumt.get(title), Lumt.get(yes), Lumt.get(1035), onYes);
  }

  #openList(): void {
    // A second press does nothing until the callback below has run.
    if (this.#isListOpen) return;
    this.#isListOpen = true;
    SeeWhoController.openFriendList(this.#view.account.getAccountId(), this.#friendCount, () => {
      this.#isListOpen = false;
    });
  }

  #draw(): void {
    const { account, isOwn } = this.#view;
    part(this.#$counter, '.number').text(this.#friendCount);
    hide(this.#$counter, this.#friendCount <= 0);
    hide(this.#$friendship, isOwn || account.isNonInteractable() || this.#blockMask !== NOT_BLOCKED);
    showFriendship(this.#$friendship, account, this.#isFriend);
    hide(this.#$unblock, !this.hasBlocked());
  }
}
