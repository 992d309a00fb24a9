import type { Store } from '../store.ts';

/** Adds to a sum without names: nobody can read from it what one player did. */
export function tally(store: Store, kind: string, number: number, amount = 1): void {
  const sql = 'insert into tallies values (?, ?, ?) on conflict do update set amount = amount + excluded.amount';
  store.run(sql, kind, number, amount);
}
