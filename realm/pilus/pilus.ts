import { Achievements } from '../../contract/codes/accounts.ts';
import { ChatMessageType } from '../../contract/codes/chat.ts';
import { LevelRewardId } from '../../contract/codes/levelRewards.ts';
import type { OwnedPilu, PiluType } from '../../contract/pilus.ts';
import { lacks, give, take } from '../accounts/purse.ts';
import { countForBadge } from '../badges/badges.ts';
import { refusal } from '../framework/Refusal.ts';
import { text } from '../framework/text.ts';
import type { Turn } from '../framework/Turn.ts';
import { LEVEL_REWARDS } from '../levels/levels.ts';
import { ownedRewards } from '../levels/levelUp.ts';
import { sendMessage } from '../one2one/sendMessage.ts';
import type { Store } from '../store.ts';
import { PILU_TYPES, senderPoints } from './types.ts';

export const piluTable = `
  create table pilu_trips ( -- when each creature was last sent
    player integer not null references accounts on delete cascade,
    type integer not null,
    last_used integer not null,
    primary key (player, type)
  ) strict, without rowid`;

/** Rewards that shorten the rest, the strongest first. */
const SHORTER_RESTS: number[] = [
  LevelRewardId.REWARD_REDUCED_PILU_COOLDOWN_TIME_6,
  LevelRewardId.REWARD_REDUCED_PILU_COOLDOWN_TIME_5,
  LevelRewardId.REWARD_REDUCED_PILU_COOLDOWN_TIME_4,
  LevelRewardId.REWARD_REDUCED_PILU_COOLDOWN_TIME_3,
  LevelRewardId.REWARD_REDUCED_PILU_COOLDOWN_TIME_2,
  LevelRewardId.REWARD_REDUCED_PILU_COOLDOWN_TIME_1,
];

/** The price sinks by the second. Clocks differ and answers take their time, so a price this much later will do, too. */
const GRACE = 5;

export function ownedPilus(store: Store, player: number): OwnedPilu[] {
  const rewards = new Set(ownedRewards(store, player));
  const shortest = SHORTER_RESTS.find((id) => rewards.has(id));
  const percent = LEVEL_REWARDS.find(({ id }) => id === shortest)?.contentId1 ?? 100;
  const trips = new Map(
    store
      .rows<{ type: number; last_used: number }>('select type, last_used from pilu_trips where player = ?', player)
      .map((trip) => [trip.type, trip.last_used]),
  );
  return PILU_TYPES.filter(({ levelRewardId }) => rewards.has(levelRewardId)).map(({ id, cooldown }) => ({
    id,
    type: id,
    lastUsedTimestamp: trips.get(id) ?? 0,
    cooldownTime: (cooldown * percent) / 100,
  }));
}

function priceAt({ lastUsedTimestamp, cooldownTime }: OwnedPilu, { cooldownCost }: PiluType, time: number): number {
  const left = Math.max(0, lastUsedTimestamp + cooldownTime - time);
  return Math.ceil(cooldownCost * (left / cooldownTime));
}

function ownedPilu(store: Store, player: number, typeId: number): { pilu: OwnedPilu; type: PiluType } | undefined {
  const type = PILU_TYPES.find(({ id }) => id === typeId);
  const pilu = ownedPilus(store, player).find((owned) => owned.type === typeId);
  return type && pilu && { type, pilu };
}

/** When a creature was last sent, for refusals: the client then knows how long it rests. */
export function lastTrip(store: Store, player: number, typeId: number): number {
  return ownedPilu(store, player, typeId)?.pilu.lastUsedTimestamp ?? 0;
}

/**
 * Ends a creature's rest for the price that the player has confirmed, unless that lies below the real one, or the creature
 * is awake. Returns why not, or nothing.
 */
export function buyOut({ store, now }: Turn, player: number, typeId: number, price: number): string | undefined {
  const owned = ownedPilu(store, player, typeId);
  if (!owned) throw refusal<'pilus.buyout.pilu'>();
  const { pilu, type } = owned;
  const isAwake = priceAt(pilu, type, now) === 0;
  if (isAwake || price < priceAt(pilu, type, now + GRACE) || price > type.cooldownCost) return text(5944);
  if (lacks(store, player, { diamonds: price })) return text(1111);
  take(store, player, { diamonds: price });
  store.run('delete from pilu_trips where player = ? and type = ?', player, typeId);
  return undefined;
}

/** Sends a rested creature; returns the message that brings it. Both gain points, the receiver when they look at it. */
export function sendPilu(turn: Turn, player: number, to: number, typeId: number): number {
  const { store, now } = turn;
  const owned = ownedPilu(store, player, typeId);
  if (!owned || to === player) throw refusal<'pilus.send.pilu'>({ errorText: text(6000) });
  const { pilu, type } = owned;
  if (priceAt(pilu, type, now + GRACE) > 0) {
    throw refusal<'pilus.send.pilu'>({ errorText: text(6000), lastUsedTimestamp: pilu.lastUsedTimestamp });
  }
  const message = sendMessage(turn, {
    from: player,
    to,
    type: ChatMessageType.PILU,
    contentId: typeId,
    piluPoints: type.points,
  });
  store.run('insert or replace into pilu_trips values (?, ?, ?)', player, typeId, now);
  give(store, player, { points: senderPoints(type) });
  countForBadge(turn, player, Achievements.SENT_PILUS);
  return message;
}
