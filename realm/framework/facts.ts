/*
 * Reads, writes and deletes named strings in one table, which must exist before the first call.
 */
import type { Store } from '../store.ts';

export const factTable = 'create table if not exists facts (name text primary key, value text not null) strict';

/** Single things that the realm remembers, by name. */
export function fact(store: Store, name: string): string | undefined {
  return store.row<{ value: string }>('select value from facts where name = ?', name)?.value;
}

export function keepFact(store: Store, name: string, value: string): void {
  // The name is the primary key, so a second value replaces the first instead of failing.
  store.run('insert or replace into facts values (?, ?)', name, value);
}

export function forgetFact(store: Store, name: string): void {
  store.run('delete from facts where name = ?', name);
}
