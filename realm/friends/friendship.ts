import { AccountRelation, AccountType, Achievements, type BlockMask } from '../../contract/codes/accounts.ts';
import { ChatMessageType } from '../../contract/codes/chat.ts';
import { accountOf, accountRecord, findAccount, isGuide } from '../accounts/accounts.ts';
import { countForBadge } from '../badges/badges.ts';
import { refusal } from '../framework/Refusal.ts';
import { tellAll } from '../framework/tellAll.ts';
import { text } from '../framework/text.ts';
import type { Turn } from '../framework/Turn.ts';
import { sendMessage } from '../one2one/sendMessage.ts';
import { blockMask } from './blocks.ts';
import { areFriends, befriend, friendsOf, hasAsked, unfriend } from './friends.ts';

/** Both hear how they stand to each other now, the client that asked too: it changes its lists only then. */
export function tellRelation(turn: Turn, one: number, other: number): void {
  const { realm, store } = turn;
  const isFriend = areFriends(store, one, other);
  for (const [player, partner] of [
    [one, other],
    [other, one],
  ] as const) {
    const mask: BlockMask | 3 = blockMask(store, player, partner);
    tellAll(turn, player, 'friendbar.friends.relationChange', {
      accountRelation: mask ? AccountRelation.BLOCKED : isFriend ? AccountRelation.FRIEND : AccountRelation.NONE,
      account: accountRecord(realm, accountOf(store, partner)),
      blockMask: mask,
    });
    tellAll(turn, player, 'friendship.friendcount.push', {
      friendCount: friendsOf(store, player).length,
      otherAccountId: partner,
      friendCountOther: friendsOf(store, partner).length,
    });
  }
}

function settleRequests({ store }: Turn, one: number, other: number): void {
  store.run(
    `update messages set is_used = 1
      where type = ? and ((sender = ? and receiver = ?) or (sender = ? and receiver = ?))`,
    ChatMessageType.FRIEND_REQUEST,
    one,
    other,
    other,
    one,
  );
  store.run(
    'delete from friend_requests where (sender = ? and receiver = ?) or (sender = ? and receiver = ?)',
    one,
    other,
    other,
    one,
  );
}

/** Makes two players friends, told by the one who says yes. Friend lists grow by the message, then the rest follows. */
export function beginFriendship(turn: Turn, saysYes: number, hasAskedFirst: number): void {
  const { store, now } = turn;
  settleRequests(turn, saysYes, hasAskedFirst);
  if (areFriends(store, saysYes, hasAskedFirst)) return;
  befriend(store, saysYes, hasAskedFirst, now);
  sendMessage(turn, { from: saysYes, to: hasAskedFirst, type: ChatMessageType.FRIEND_ACCEPTED });
  tellRelation(turn, saysYes, hasAskedFirst);
  for (const player of [saysYes, hasAskedFirst]) countForBadge(turn, player, Achievements.ADDED_A_FRIEND);
}

/** Ends a friendship, and whatever the two had asked each other. */
export function endFriendship(turn: Turn, one: number, other: number): void {
  settleRequests(turn, one, other);
  if (unfriend(turn.store, one, other)) tellRelation(turn, one, other);
}

/** What came of a friend request. `message` is the one that brings it to the other player. */
export interface Asked {
  outcome: 'asked' | 'waiting' | 'accepted';
  message: number;
}

/** One player asks another to be friends. Where the other one has asked already, they are friends at once. */
export function askForFriendship(turn: Turn, sender: number, receiver: number): Asked {
  const { store, now } = turn;
  const account = findAccount(store, receiver);
  if (!account || receiver === sender || isGuide(account) || blockMask(store, sender, receiver)) {
    throw refusal<'friendship.request.send'>({ errorText: text(5943) });
  }
  if (areFriends(store, sender, receiver)) {
    throw refusal<'friendship.request.send'>({ alreadyFriends: true, errorText: text(1338) });
  }
  if (hasAsked(store, sender, receiver)) {
    const earlier = store.row<{ id: number }>(
      'select id from messages where sender = ? and receiver = ? and type = ? order by id desc limit 1',
      sender,
      receiver,
      ChatMessageType.FRIEND_REQUEST,
    );
    if (earlier) return { outcome: 'waiting', message: earlier.id };
  }
  const message = sendMessage(turn, { from: sender, to: receiver, type: ChatMessageType.FRIEND_REQUEST });
  // Brands are friends with whoever asks.
  if (account.type === AccountType.COMMERCIAL) {
    beginFriendship(turn, receiver, sender);
    return { outcome: 'accepted', message };
  }
  if (hasAsked(store, receiver, sender)) {
    beginFriendship(turn, sender, receiver);
    return { outcome: 'accepted', message };
  }
  store.run('insert or ignore into friend_requests values (?, ?, ?)', sender, receiver, now);
  return { outcome: 'asked', message };
}

/** Says yes or no to somebody who has asked. */
export function answerRequest(turn: Turn, player: number, asker: number, isYes: boolean): void {
  if (!hasAsked(turn.store, asker, player)) {
    if (isYes && !areFriends(turn.store, player, asker)) throw refusal({ errorText: text(6003) });
    return;
  }
  if (isYes) beginFriendship(turn, player, asker);
  else settleRequests(turn, player, asker);
}
