import type { FriendbarListState, FriendbarTab } from '../../../contract/codes/chat.ts';
import type { Account } from '../../players/accounts/Account.ts';
import type { Elements } from '../../framework/dom/ElementSet.ts';
import { slot } from '../../framework/slot.ts';

export interface Friends {
  /** Also of a group, as "g42". Undefined while the list is not there yet. */
  isFriend(listId: number | string): boolean | undefined;
  /** In the order of the list, without groups. */
  getFriendAccounts(): Account[];
  /** Builds the list of friends anew when it is shown next. */
  reloadFriends(): void;
}

export const friends = slot<Friends>();

/** The column of friends and cafe, as the top bar sees it. */
export interface Friendbar {
  getFriendbarState(): FriendbarListState;
  /** While something covers the column, what it shows does not count as seen. */
  pauseMarkMessagesSeen(): void;
  resumeMarkMessagesSeen(): void;
  isMarkMessageSeenPaused(): boolean;
  /** Phones: slides in on this tab. */
  openAsOverlay(tab: FriendbarTab): void;
  /** Tablets and browsers: shows this tab, without the search that it may have had. */
  selectList(tab: FriendbarTab): void;
  /** Its tabs, those in the top bar too, ignore presses until `enableTopbarClicks`. */
  disableTopbarClicks(): void;
  enableTopbarClicks(): void;
  /** Tablets and browsers: the tabs with their counters, for the top bar while a dialog covers the column. */
  getButtons$(): Elements;
  closeButtons(): void;
}

export const friendbar = slot<Friendbar>();
