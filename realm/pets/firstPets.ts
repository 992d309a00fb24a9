import { AccountType, Achievements } from '../../contract/codes/accounts.ts';
import { LevelRewardId } from '../../contract/codes/levelRewards.ts';
import { ThingType } from '../../contract/market.ts';
import { NEWBIE_PET } from '../../contract/pets.ts';
import type { AccountRow } from '../accounts/accounts.ts';
import { keepCount } from '../badges/badges.ts';
import { keepOffer } from '../market/offers.ts';
import type { Store } from '../store.ts';
import { hiddenBadges } from './hiddenBadges.ts';
import { PET_LEVELS } from './levels.ts';
import { petsOf, type PetRow } from './pets.ts';
import { ARTICLES } from './shop.ts';
import { keepWalking } from './walking.ts';

const HOUR = 3600;
const DAY = 24 * HOUR;
const WEEK = 7 * DAY;

/** A pet that lives with somebody from the beginning. */
interface Lodger extends Partial<Pick<PetRow, 'name' | 'unclaimed'>> {
  kind: number;
  level: number;
  /** Points beyond the level. */
  more?: number;
  /** Hours since its last power play. */
  played?: number;
  walks?: true;
  price?: { diamonds?: number; sapphires?: number };
}

/** Who a visitor is invited to be has a bit of everything: one with treats, one about to grow, one that rests. */
const TEAL_FOX: Lodger[] = [
  { kind: NEWBIE_PET, level: 5, more: 12, played: 8 },
  { kind: 1, level: 7, more: 20 },
  { kind: 22, name: 'Captain', level: 9, more: 85 },
  { kind: 8, name: 'Pelle', level: 12, more: 80, played: 60, walks: true },
  { kind: 4, level: 11, more: 48, unclaimed: 30 },
];

/** What some have called theirs. */
const NAMES = [
  'Pickles',
  'Bruno',
  'Socks',
  'Admiral',
  'Rusty',
  'Pudding',
  'Comet',
  'Tiny',
  'Doctor Bun',
  'Noodle Soup',
];

/** A few kinds for everybody else, of all groups and ages; those who have been here for long have more of them. */
function lodgersOf(place: number, level: number): Lodger[] {
  const kinds = [...ARTICLES.keys()].filter((kind) => kind !== NEWBIE_PET);
  const highest = Math.min(PET_LEVELS.length, 2 + Math.floor(level / 3));
  const others = Array.from({ length: Math.min(11, 1 + Math.floor(level / 6)) }, (_pet, n): Lodger => {
    const seed = place * 13 + n * 17;
    return {
      kind: kinds[seed % kinds.length] ?? NEWBIE_PET,
      level: Math.max(1, highest - ((seed * 5) % highest)),
      more: seed % 15,
      ...(seed % 3 === 0 && { name: NAMES[(seed / 3) % NAMES.length] ?? '' }),
      ...(n === 0 && place % 4 !== 3 && { walks: true as const }),
      ...(n === 1 &&
        place % 3 === 0 && {
          price: place % 2 ? { sapphires: 8 + (place % 7) } : { diamonds: 3000 + 150 * (seed % 11) },
        }),
    };
  });
  return [{ kind: NEWBIE_PET, level: Math.min(5, highest) }, ...others];
}

function settle(store: Store, now: number, owner: number, lodgers: Lodger[]): void {
  lodgers.forEach(({ kind, level, more = 0, played, walks, price, ...rest }, place) => {
    const id = store.insert('pets', {
      owner,
      kind,
      points: (PET_LEVELS[level - 1]?.requiredPoints ?? 0) + more,
      last_played: played === undefined ? 0 : now - played * HOUR,
      moved_in: now - (lodgers.length - place) * WEEK,
      ...rest,
    });
    if (walks)
      keepWalking(
        store,
        owner,
        petsOf(store, owner).find((pet) => pet.id === id),
      );
    if (!price) return;
    const offered = { type: ThingType.FENBY, thing: id, seller: owner, diamonds: 0, sapphires: 0, ...price };
    keepOffer(store, now - DAY * (1 + (id % 3)), offered);
  });
  keepCount(store, now - DAY, owner, Achievements.FENBYS, lodgers.length);
  for (const badge of hiddenBadges(store, owner)) keepCount(store, now - DAY, owner, badge, 1);
}

/** Everybody to whom pets are open has some: the realm's own players theirs, and whoever played here before the first one. */
export function bringPets(store: Store, now: number): void {
  const players = store.rows<AccountRow>(
    'select accounts.* from accounts join owned_rewards on player = id where reward = ? and type != ? order by id',
    LevelRewardId.REWARD_FENBYGARDEN,
    AccountType.COMMERCIAL,
  );
  players.forEach(({ id, name, is_own: isOwn, level }, place) => {
    const own = name === 'Teal Fox' ? TEAL_FOX : lodgersOf(place, level);
    settle(store, now, id, isOwn ? own : [{ kind: NEWBIE_PET, level: 1 }]);
  });
}
