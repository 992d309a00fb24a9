import { TODAYS_GIFT } from '../../contract/anivent.ts';
import { LevelRewardId } from '../../contract/codes/levelRewards.ts';
import { Achievements } from '../../contract/codes/accounts.ts';
import { accountOf } from '../accounts/accounts.ts';
import { give } from '../accounts/purse.ts';
import { countForBadge } from '../badges/badges.ts';
import { perRealm } from '../framework/perRealm.ts';
import { refusal } from '../framework/Refusal.ts';
import type { Turn } from '../framework/Turn.ts';
import { ownedRewards } from '../levels/levelUp.ts';
import { todaysPresent } from './presents.ts';

export const birdTable = `
  create table birds (
    id integer primary key,
    player integer not null references accounts on delete cascade,
    diamonds integer not null,
    valid_until integer not null -- Unix seconds
  ) strict`;

/** Seconds from the log-in to the first bird, and between any two. */
const FIRST_BIRD = 45;
const [SHORTEST_PAUSE, LONGEST_PAUSE] = [150, 300];
/** Seconds that a bird may take to set out, and to be caught after that. */
const STAY = 30;
const FLIGHT = 60;
const LOWEST_LEVEL = 2;
const KINDS = 10;
const KIVO = 101;
const [FEWEST, MOST] = [5, 20];

const between = (from: number, to: number): number => Math.floor(from + Math.random() * (to - from + 1));

interface Flight {
  /** Unix seconds. */
  at: number;
  /** Kivo's turn, if he has something. */
  isKivos: boolean;
}

/** The next bird for each player that is there. */
const nextBirds = perRealm(() => new Map<number, Flight>());

/** Every few minutes a bird comes by: with diamonds, or every other time with the present of today until it was fetched. */
export function sendBirds(turn: Turn): void {
  const { realm, store, now } = turn;
  const next = nextBirds(realm);
  const players = realm.sessions.present();
  for (const player of next.keys()) if (!players.has(player)) next.delete(player);
  for (const player of players) {
    const flight = next.get(player) ?? { at: now + FIRST_BIRD, isKivos: false };
    next.set(player, flight);
    if (flight.at > now) continue;
    next.set(player, { at: now + between(SHORTEST_PAUSE, LONGEST_PAUSE), isKivos: !flight.isKivos });
    if (accountOf(store, player).level < LOWEST_LEVEL) continue;
    if (!flight.isKivos || !sendKivo(turn, player)) sendBird(turn, player);
  }
}

/** False where he has nothing any more today. */
export function sendKivo(turn: Turn, player: number): boolean {
  const giftSpec = todaysPresent(turn, player);
  if (!giftSpec) return false;
  const kivo = { aniventId: KIVO, aniventLogId: TODAYS_GIFT, aniventFullPrize: 0, aniventLevel: 1, giftSpec };
  turn.tell(player, 'anivent.push', { ...kivo, validUntil: turn.now + STAY });
  return true;
}

export function sendBird(turn: Turn, player: number): void {
  const { store, now } = turn;
  store.run('delete from birds where valid_until < ?', now - FLIGHT);
  const diamonds = between(FEWEST, MOST);
  const valid_until = now + STAY;
  const aniventLogId = store.insert('birds', { player, diamonds, valid_until });
  turn.tell(player, 'anivent.push', {
    aniventId: between(1, KINDS),
    aniventLogId,
    aniventFullPrize: diamonds,
    aniventLevel: 1 + Math.floor(((diamonds - FEWEST) / (MOST - FEWEST + 1)) * 3),
    validUntil: valid_until,
  });
}

/** Pays a bird, once. */
export function catchBird(turn: Turn, player: number, id: number): void {
  const { store, now } = turn;
  const bird = store.row<{ diamonds: number }>(
    'delete from birds where id = ? and player = ? and valid_until >= ? returning diamonds',
    id,
    player,
    now - FLIGHT,
  );
  if (!bird || !ownedRewards(store, player).includes(LevelRewardId.REWARD_KIVOS)) throw refusal();
  give(store, player, { diamonds: bird.diamonds });
  countForBadge(turn, player, Achievements.CAUGHT_KIVOS);
}
