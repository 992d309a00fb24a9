import { createAccount } from '../accounts/accounts.ts';
import { befriend } from '../friends/friends.ts';
import { LEVELS, rewardsUpTo } from '../levels/levels.ts';
import type { Store } from '../store.ts';
import { CAST } from './cast.ts';
import { outfit } from './outfits.ts';

const DAY = 86_400;
const MONTH = 30 * DAY;
const PATTERNS = 50;

/** Players know some of those who stand so many places further on in the cast: the sociable know them all. */
const FRIENDS_AT = [1, 2, 5, 11, 17, 20];
/** How many of them the players know, one after the other. */
const CIRCLES = [4, 1, 3, 6, 2, 5, 4];

/** Brings the realm's own players into a new world. */
export function moveIn(store: Store, now: number): void {
  const players = CAST.map(([name, gender, level, age, special], place) => {
    const { requiredPoints: points = 0 } = LEVELS[level - 1] ?? {};
    const { requiredPoints: next = points } = LEVELS[level] ?? {};
    const player = createAccount(store, now - place * DAY, {
      name,
      gender,
      level,
      avatar: outfit(gender),
      is_own: 1,
      points: points + Math.floor(((place * 0.14) % 1) * (next - points)),
      pattern: (place * 11) % PATTERNS,
      born: now - Math.round((age + 0.5) * 365.25 * DAY) - place * DAY,
      ...special,
    });
    for (const reward of rewardsUpTo(level)) store.insert('owned_rewards', { player, reward });
    return player;
  });
  for (const [place, player] of players.entries()) {
    for (const distance of FRIENDS_AT.slice(0, CIRCLES[place % CIRCLES.length]))
      befriend(store, player, players[(place + distance) % players.length] ?? player, now - MONTH);
  }
}
