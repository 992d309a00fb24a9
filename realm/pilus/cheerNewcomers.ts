import { ChatMessageType } from '../../contract/codes/chat.ts';
import { accountOf } from '../accounts/accounts.ts';
import type { Deed } from '../framework/deeds.ts';
import type { Turn } from '../framework/Turn.ts';
import { anyOf } from '../players/chance.ts';
import { friendFor, ownAmong, whoIsThere } from '../players/company.ts';
import { lastTrip, ownedPilus, sendPilu } from './pilus.ts';

/** Below this level somebody is new here. */
const AT_HOME = 5;
const DAY = 86_400;

const isNew = ({ store }: Turn, player: number): boolean => accountOf(store, player).level < AT_HOME;

const restedPilus = ({ store, now }: Turn, player: number): number[] =>
  ownedPilus(store, player)
    .filter(({ type, cooldownTime }) => lastTrip(store, player, type) + cooldownTime < now)
    .map(({ type }) => type);

/**
 * One of the realm's own players sends a creature that is awake; returns whether there was one. Newcomers get the
 * smallest: a large one would carry them over several levels at once.
 */
export function sendAnyPilu(turn: Turn, from: number, to: number): boolean {
  const rested = restedPilus(turn, from);
  const pilu = isNew(turn, to) ? rested[0] : anyOf(rested);
  if (pilu !== undefined) sendPilu(turn, from, to, pilu);
  return pilu !== undefined;
}

/** Whoever has become friends with a newcomer greets them. */
function newFriendGreets(turn: Turn, person: number): boolean {
  if (!isNew(turn, person)) return false;
  const strangers = turn.store.numbers(
    `select friend from friendships where player = ? and since > ? and not exists
      (select 1 from messages where receiver = friendships.player and sender = friend and type = ?)`,
    person,
    turn.now - DAY,
    ChatMessageType.PILU,
  );
  const greeters = ownAmong(turn, strangers).filter((friend) => restedPilus(turn, friend).length > 0);
  const friend = whoIsThere(turn, greeters);
  return friend !== undefined && sendAnyPilu(turn, friend, person);
}

function friendSends(turn: Turn, person: number): boolean {
  const friend = friendFor(turn, person, (one) => restedPilus(turn, one).length > 0);
  return friend !== undefined && sendAnyPilu(turn, friend, person);
}

export const cheeringDeeds: Deed[] = [
  { after: 0, every: 1, act: newFriendGreets },
  { after: 240, every: 400, act: friendSends },
];
