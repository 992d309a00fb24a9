/*
 * Decides at the door of a chat whether a player may come in, and throws a refusal with its own
 * text for nearly every reason. The checks run in a fixed order and the first that fails names the
 * reason, so the code comes last and nobody uses up a try who would be turned away anyway. Wrong
 * codes are counted per player, not per chat.
 */
import { RoomChatPrivacyType } from '../../../contract/codes/items.ts';
import { LevelRewardId } from '../../../contract/codes/levelRewards.ts';
import { isHidden } from '../../consent/withdrawn.ts';
import { blockedEitherWay } from '../../friends/blocks.ts';
import { areFriends } from '../../friends/friends.ts';
import { Allowance } from '../../framework/Allowance.ts';
import type { Call } from '../../framework/Call.ts';
import { type Refusal, refusal } from '../../framework/Refusal.ts';
import { type TextId, text } from '../../framework/text.ts';
import { ownedRewards } from '../../levels/levelUp.ts';
import type { RoomChat } from './RoomChat.ts';

export const MOST_GUESTS = 20;

/** Nobody guesses a code. */
const wrongPins = new Allowance('wrong PIN codes', 10, 300);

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
  // A guest who joins again only moves, so a full room is no hindrance.
  if (guests.has(player)) return;
  const blocked = blockedEitherWay(store, player);
  // A block between the player and any guest counts, not just one with the owner.
  if (isHidden(store, owner, player) || [owner, ...guests.keys()].some((other) => blocked.includes(other))) {
    throw because(NOT_HERE);
  }
  if (guests.size >= MOST_GUESTS) throw because(FULL);
  if (player === owner) return;
  if (terms.privacy === RoomChatPrivacyType.FRIENDS && !areFriends(store, owner, player)) throw because(FOR_FRIENDS);
  if (terms.privacy === RoomChatPrivacyType.PINCODE) checkCode(call, terms.pin, code);
}

function checkCode(call: Call, right: number | undefined, code: number | undefined): void {
  if (wrongPins.isUsedUp(call, call.player)) throw because(TOO_MANY_TRIES);
  // Without a code the try is wrong too, and is counted.
  if (code !== undefined && code === right) return;
  wrongPins.use(call, call.player);
  throw because(WRONG_CODE);
}
