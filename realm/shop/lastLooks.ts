/*
 * Remembers when players last looked into a category of their wardrobe, so that clients can mark
 * what came later.
 */
import { AvatarItemCategory } from '../../contract/codes/items.ts';
import type { Store } from '../store.ts';

/**
 * The key allows one row for a player and category, and the rows go when the account goes.
 */
export const lastLookTable = `
  create table wardrobe_looks ( -- when players have last looked into a category
    player integer not null references accounts on delete cascade,
    category integer not null,
    looked integer not null,
    primary key (player, category)
  ) strict, without rowid`;

/** What came later than this is new to the player. What was there from the beginning never is. */
export function lastLooks(store: Store, player: number): { categoryId: number; timestamp: number }[] {
  // Without an outfit row the time is 0, which makes everything count as later.
  const since = store.row<{ since: number }>('select since from outfits where player = ?', player)?.since ?? 0;
  const sql = 'select category, looked from wardrobe_looks where player = ?';
  const looks = new Map(
    store.rows<{ category: number; looked: number }>(sql, player).map(({ category, looked }) => [category, looked]),
  );
  // Categories never looked into are listed as well. With since at 100 and one look at 500, that
  // category gets 500 and the others 100.
  return Object.values(AvatarItemCategory).map((categoryId) => ({
    categoryId,
    timestamp: looks.get(categoryId) ?? since,
  }));
}

export function noteLook(store: Store, player: number, category: number, now: number): void {
  // The key makes a second look replace the first, so the table doesn't grow with use.
  store.run('insert or replace into wardrobe_looks values (?, ?, ?)', player, category, now);
}
