import { RoomChatPrivacyType } from '../../../contract/codes/items.ts';
import { LevelRewardId } from '../../../contract/codes/levelRewards.ts';
import { isHidden } from '../../consent/withdrawn.ts';
import { blockedEitherWay } from '../../friends/blocks.ts';
import { areFriends } from '../../friends/friends.ts';
import type { Call } from '../../framework/Call.ts';
import { perRealm } from '../../framework/perRealm.ts';
import { type Refusal, refusal } from '../../framework/Refusal.ts';
import { type TextId, text } from '../../framework/text.ts';
import { ownedRewards } from '../../levels/levelUp.ts';
import type { RoomChat } from './RoomChat.ts';

export const MOST_GUESTS = 20;

/** Nobody guesses: after so many wrong codes there is a pause, in seconds. */
const TRIES = 10;
const PAUSE = 300;
/** When each player has tried wrong ones. */
const wrongCodes = perRealm(() => new Map<number, number[]>());

const WRONG_CODE = 5935;
const FULL = 5936;
const TOO_MANY_TRIES = 5941;
const FOR_FRIENDS = 6570;
const NOT_HERE = 6571;

const because = (lumt: TextId): Refusal => refusal({ errorText: text(lumt) });

/** Refuses whoever may not come into a chat. Its owner always may. */
export function checkMayJoin(call: Call, chat: RoomChat, code: number | undefined): void {
  const { store, player } = call;
  const { owner, guests, terms } = chat;
  if (!ownedRewards(store, player).includes(LevelRewardId.REWARD_USE_ROOMCHAT)) throw refusal();
  if (guests.has(player)) return;
  const blocked = blockedEitherWay(store, player);
  if (isHidden(store, owner, player) || [owner, ...guests.keys()].some((other) => blocked.includes(other))) {
    throw because(NOT_HERE);
  }
  if (guests.size >= MOST_GUESTS) throw because(FULL);
  if (player === owner) return;
  if (terms.privacy === RoomChatPrivacyType.FRIENDS && !areFriends(store, owner, player)) throw because(FOR_FRIENDS);
  if (terms.privacy === RoomChatPrivacyType.PINCODE) checkCode(call, terms.pin, code);
}

function checkCode({ realm, player, now }: Call, right: number | undefined, code: number | undefined): void {
  const wrong = (wrongCodes(realm).get(player) ?? []).filter((time) => Math.abs(now - time) < PAUSE);
  if (wrong.length >= TRIES) throw because(TOO_MANY_TRIES);
  if (code !== undefined && code === right) return;
  wrongCodes(realm).set(player, [...wrong, now]);
  throw because(WRONG_CODE);
}
