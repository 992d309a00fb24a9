import { SWAP_PRICE, type WeekItem } from '../../contract/billing.ts';
import { type KnownType, type ThingRef, ThingType } from '../../contract/market.ts';
import { take } from '../accounts/purse.ts';
import { refusal } from '../framework/Refusal.ts';
import type { Turn } from '../framework/Turn.ts';
import { startOf, weekOf } from '../items/collections.ts';
import { anyOf } from '../players/chance.ts';
import type { Store } from '../store.ts';
import { anyTreasure } from './treasures.ts';

export const extrasTable = `
  create table extras (
    player integer primary key references accounts on delete cascade,
    ends integer not null default 0, -- when the week of the six items ends
    only_here text not null default '[]', -- JSON text: what swaps may bring for the first three
    hard_to_find text not null default '[]', -- and for the others
    shown text not null default '[]',
    films integer not null default 0, -- that were watched towards a free item
    last_film integer not null default 0, -- when the last one ended
    taken integer not null default 0, -- day on which the free item was taken, counted from 1970; 0 while films count
    taken_type integer,
    taken_thing integer
  ) strict`;

interface ExtrasRow {
  ends: number;
  only_here: string;
  hard_to_find: string;
  shown: string;
  films: number;
  last_film: number;
  taken: number;
  taken_type: KnownType | null;
  taken_thing: number | null;
}

const { CLOTHES, FURNITURE, FENBY } = ThingType;
/** The first three of each are on show at first; a swap brings one of the others. */
const ONLY_HERE = [CLOTHES, FURNITURE, FENBY, CLOTHES, CLOTHES, CLOTHES, CLOTHES, FURNITURE, FURNITURE, FENBY, CLOTHES];
const HARD_TO_FIND = [CLOTHES, FURNITURE, CLOTHES, CLOTHES, CLOTHES, FURNITURE, FURNITURE, CLOTHES, CLOTHES, FURNITURE];
const TRIES = 20;
/** Items that are swapped as one. */
export const ROW = 3;

export function extrasOf(store: Store, player: number): ExtrasRow {
  store.run('insert or ignore into extras (player) values (?)', player);
  return store.row<ExtrasRow>('select * from extras where player = ?', player) as ExtrasRow;
}

/** Different things. Clients tell them apart by their ids alone. */
function draw(turn: Turn, player: number, types: KnownType[], isRare: boolean, drawn: Set<number>): ThingRef[] {
  return types.map((wanted) => {
    for (let tries = 0; ; tries++) {
      const type = tries < TRIES ? wanted : CLOTHES; // of Fenbys there may not be as many that are new to the player
      const id = anyTreasure(turn, player, type, isRare);
      if (drawn.has(id)) continue;
      drawn.add(id);
      return [id, type];
    }
  });
}

/** Everybody has six items of their own for a week. */
export function beginWeek(turn: Turn, player: number): void {
  const { store, now } = turn;
  if (extrasOf(store, player).ends > now) return;
  const drawn = new Set<number>();
  const onlyHere = draw(turn, player, ONLY_HERE, false, drawn);
  const hardToFind = draw(turn, player, HARD_TO_FIND, true, drawn);
  store.run(
    'update extras set ends = ?, only_here = ?, hard_to_find = ?, shown = ? where player = ?',
    startOf(weekOf(now) + 1),
    JSON.stringify(onlyHere),
    JSON.stringify(hardToFind),
    JSON.stringify([...onlyHere.slice(0, ROW), ...hardToFind.slice(0, ROW)]),
    player,
  );
}

const shownOf = ({ shown }: ExtrasRow): ThingRef[] => JSON.parse(shown) as ThingRef[];

/** The six items as clients read them. */
export function weekOfItems(store: Store, player: number): WeekItem[] {
  const row = extrasOf(store, player);
  return shownOf(row).map(([id, type]) => [id, type, row.ends]);
}

/** Puts others in the place of some items: none that is on show, or was until now. */
export function replaceItems(store: Store, player: number, places: number[]): void {
  const row = extrasOf(store, player);
  const items = shownOf(row);
  const known = new Set(items.map(([id]) => id));
  for (const place of places) {
    const pool = JSON.parse(place < ROW ? row.only_here : row.hard_to_find) as ThingRef[];
    const item = anyOf(pool.filter(([id]) => !known.has(id)));
    if (!item) throw refusal();
    known.add(item[0]);
    items[place] = item;
  }
  store.run('update extras set shown = ? where player = ?', JSON.stringify(items), player);
}

/** Swaps one item, or a row of three, for others that chance picks. */
export function swapItems({ store }: Turn, player: number, from: number, count: number): WeekItem[] {
  const places = Array.from({ length: count === ROW ? ROW : 1 }, (_place, i) => from + i);
  const isThere = places.every((place) => place >= 0 && place < 2 * ROW);
  if (!isThere || (count !== 1 && (count !== ROW || from % ROW !== 0))) throw refusal();
  take(store, player, { diamonds: SWAP_PRICE * count });
  replaceItems(store, player, places);
  return weekOfItems(store, player);
}
