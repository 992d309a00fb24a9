/*
 * Works out how many looks a book has room for, and how many more still fit. Only bought pages are
 * stored; the share of the level rewards is counted anew on each call.
 */
import { LevelRewardId } from '../../contract/codes/levelRewards.ts';
import { ownedRewards } from '../levels/levelUp.ts';
import type { Store } from '../store.ts';
import { countLooks } from './looks.ts';

export const boughtPageTable = `
  create table bought_look_pages (
    player integer primary key references accounts on delete cascade,
    pages integer not null
  ) strict`;

const FIRST_PAGES = 3;
/** Each of these brings as many more. */
const MORE_PAGES: number[] = [
  LevelRewardId.REWARD_LOOKBOOK_PAGES_1,
  LevelRewardId.REWARD_LOOKBOOK_PAGES_2,
  LevelRewardId.REWARD_LOOKBOOK_PAGES_3,
];

/** How many looks a player's book has room for. */
export function pagesOf(store: Store, player: number): number {
  const rewards = ownedRewards(store, player).filter((reward) => MORE_PAGES.includes(reward)).length;
  const sql = 'select pages from bought_look_pages where player = ?';
  // With two of the three rewards and four bought pages: 3 * (1 + 2) + 4 = 13. Without a row,
  // nothing was bought.
  return FIRST_PAGES * (1 + rewards) + (store.row<{ pages: number }>(sql, player)?.pages ?? 0);
}

export const freePagesOf = (store: Store, player: number): number =>
  Math.max(0, pagesOf(store, player) - countLooks(store, player));

export function addPage(store: Store, player: number): void {
  // The first page makes the row; later ones meet its primary key and add to it.
  store.run('insert into bought_look_pages values (?, 1) on conflict (player) do update set pages = pages + 1', player);
}
