import type { AccountRecord } from './accounts.ts';

export interface FriendMessages {
  'friendship.request.send': {
    request: { receiverId: number };
    answer: { autoAccepted?: boolean; alreadyRequestedFriendship?: boolean };
    refusal: { alreadyFriends?: boolean };
  };
}

export interface FriendPushes {
  'friendbar.user.onlineStatus': { account: AccountRecord; online: boolean };
}
