/*
 * Types the friendship traffic: `FriendMessages` pairs each request with its answer and, where one
 * is declared, its refusal, while `FriendPushes` describes what arrives unasked. These are types
 * alone, so nothing is checked at run time.
 */
import type { AccountRecord } from './accounts.ts';
import type { AccountRelation, BlockMask } from './codes/accounts.ts';
import type { Ignored } from './message.ts';

export interface FriendMessages {
  'friendship.request.send': {
    request: { receiverId: number };
    /**
     * Both flags are optional, so a plain success may carry neither.
     */
    answer: { autoAccepted?: boolean; alreadyRequestedFriendship?: boolean };
    refusal: { alreadyFriends?: boolean };
  };
  'friendship.request.respond': {
    request: {
      /** Account that has asked. */
      requestId: number;
      /**
       * False declines through this same message.
       */
      accepted: boolean;
      /** 0 where the id is a text. */
      msgId: number;
    };
    answer: Ignored;
  };
  'friendship.relation.break': { request: { accountId: number }; answer: Ignored };
  'friendship.account.block': { request: { accountId: number }; answer: Ignored };
  'friendship.account.unblock': { request: { accountId: number }; answer: Ignored };
}

export interface FriendPushes {
  'friendbar.user.onlineStatus': { account: AccountRecord; online: boolean };
  'friendbar.friends.relationChange': {
    accountRelation: AccountRelation;
    /** The other one. */
    account: AccountRecord;
    /** Bits: who has blocked whom. */
    blockMask: BlockMask | 3;
  };
  'friendship.friendcount.push': {
    /**
     * One push carries two counts; `friendCountOther` belongs to `otherAccountId`.
     */
    friendCount: number;
    otherAccountId: number;
    friendCountOther: number;
  };
}
