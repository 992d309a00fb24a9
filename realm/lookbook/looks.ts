/*
 * Keeps the looks that players have saved, one row each, and reads them back by id or by owner. A
 * look goes in as JSON text and comes out as the same text, so callers parse it themselves.
 */
import type { AvatarRecord } from '../../contract/accounts.ts';
import { addPicturePlaces, behindLook } from '../image/shownPictures.ts';
import type { Store } from '../store.ts';

export const lookTable = `
  create table looks (
    id integer primary key autoincrement,
    player integer not null references accounts on delete cascade,
    look text not null, -- JSON text, as clients read it: it stays as it was, whatever becomes of the things
    saved integer not null
  ) strict;
  create index looks_of_players on looks (player)`;

addPicturePlaces(`select ${behindLook('look')} as picture from looks`);

export interface LookRow {
  id: number;
  player: number;
  look: string;
  saved: number;
}

/** A figure, its pet and the number of what is behind it. */
export type Look = Extract<AvatarRecord, { avatarString: string }>;

/**
 * Searches by id alone, whoever owns the row: a caller that acts for a player has to compare
 * `player` itself, as `wearLook` does.
 */
export const findLook = (store: Store, id: number): LookRow | undefined =>
  store.row('select * from looks where id = ?', id);

/** What stands in a player's book, in the order in which it was saved. */
export const looksOf = (store: Store, player: number): LookRow[] =>
  store.rows('select * from looks where player = ? order by id', player);

export const countLooks = (store: Store, player: number): number =>
  store.row<{ count: number }>('select count(*) as count from looks where player = ?', player)?.count ?? 0;

/**
 * Doesn't ask whether there is room: `saveLook` has settled that with `freePagesOf` before it
 * comes here.
 */
export const keepLook = (store: Store, saved: number, player: number, look: Look): number =>
  store.insert('looks', { player, look: JSON.stringify(look), saved });
