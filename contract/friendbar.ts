import type { AccountRecord } from './accounts.ts';
import type { Ignored, Nothing } from './message.ts';
import type { Group, Msg } from './one2one.ts';

export interface Friend {
  account: AccountRecord;
  /** Unix seconds, 0 for never. */
  lastMessageReceived: number;
}

interface AccountPage {
  request: { index: number; amount: number; search?: string };
  answer: {
    /** As it was asked for, so that a late answer is known as one. */
    search?: string;
    accounts: AccountRecord[];
  };
}

export interface FriendBarMessages {
  /** Each list newest first. */
  'friendbar.list.get': { request: Nothing; answer: { friends: Friend[]; chatgroups: Group[]; unread: Msg[] } };
  'friendbar.cafe.get': AccountPage;
  'friendbar.account.search': AccountPage;
  /** Unix seconds: what came later stays unseen. */
  'friendbar.markSeen.friends': { request: { timestamp: number }; answer: Ignored };
  'friendbar.markSeen.cafe': { request: { timestamp: number }; answer: Ignored };
}

export interface FriendBarPushes {
  'friendbar.messages.newMessage': { message: Msg };
}
