import { furnitureId } from '../../art/furniture/catalogue/order.ts';
import { ThingType } from '../../contract/market.ts';
import type { RoomThing } from '../../contract/rooms.ts';
import { isForSale as isOffered } from '../market/offers.ts';
import type { Store } from '../store.ts';
import { furnitureRecord } from './catalogue.ts';
import { priceOf } from './prices.ts';
import { collectionOf } from './shop/themes.ts';

export const thingTables = `
  create table room_things ( -- furniture, and whose it is
    uriid integer primary key autoincrement,
    owner integer not null references accounts on delete cascade,
    riid integer not null,
    gained integer not null,
    is_new integer not null default 1 -- until its owner's client has heard of it
  ) strict;
  create index room_things_of_owners on room_things (owner, riid)`;

export interface ThingRow {
  uriid: number;
  owner: number;
  riid: number;
  gained: number;
  is_new: number;
}

/** What the room of everybody who never saved one is made of: wallpaper, floor, window, clock, sofa, storage, plant, chairs. */
const STARTERS = [46, 28, 58, 53, 352, 353, 351, 65, 65];
/** Stands nowhere yet. Among the tables, where one's own furniture opens, there is something to begin with. */
const SPARE = furnitureId('tortoiseTable', 5);

/** Gives a player what every room begins with, and something to put there. */
export function giveStarters(store: Store, now: number, player: number): void {
  for (const riid of [...STARTERS, SPARE]) store.insert('room_things', { owner: player, riid, gained: now, is_new: 0 });
}

/** All that a player has for their room, what came last first. */
export const thingsOf = (store: Store, player: number): ThingRow[] =>
  store.rows('select * from room_things where owner = ? order by gained desc, uriid desc', player);

export const thing = (store: Store, uriid: number): ThingRow | undefined =>
  store.row('select * from room_things where uriid = ?', uriid);

/** As its owner's client reads it. */
export function roomThing(store: Store, { uriid, riid, is_new: isNew }: ThingRow): RoomThing {
  const category = furnitureRecord(riid)?.category;
  if (!category) throw new Error(`There is no furniture ${riid}`);
  const isForSale = isOffered(store, ThingType.FURNITURE, uriid);
  return {
    a: uriid,
    b: riid,
    c: priceOf(riid).sapphires > 0,
    e: collectionOf(riid),
    f: category,
    g: isNew === 1,
    isForSale,
  };
}

/** Their owner's client has been told of all that is new. */
export function markHeard(store: Store, player: number): void {
  store.run('update room_things set is_new = 0 where owner = ? and is_new = 1', player);
}
