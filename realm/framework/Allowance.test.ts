/*
 * Checks an allowance of three uses in 60 seconds against a store in a file, which is closed and
 * opened again halfway.
 */
import path from 'node:path';
import { expect, test } from 'vitest';
import { Store } from '../store.ts';
import { freshFolder } from '../testing/freshRealm.ts';
import { Allowance, usesTable } from './Allowance.ts';
import { refusal } from './Refusal.ts';

test('what is refused counts once, also after a restart, until its time is over', () => {
  const file = path.join(freshFolder(), 'store.sqlite');
  const allowance = new Allowance('guesses', 3, 60);
  let store = new Store(file);
  store.exec(usesTable);
  const guess = (who: string, now: number) => () =>
    store.transaction(() => {
      if (allowance.isUsedUp({ store, now }, who)) return 'closed';
      // The use is noted just before the refusal is thrown out of the transaction, and must count
      // all the same.
      allowance.use({ store, now }, who);
      throw refusal();
    });

  for (const now of [100, 110]) expect(guess('fox', now)).toThrow('Refused');
  store.close();
  store = new Store(file);
  expect(guess('fox', 120)).toThrow('Refused');
  // The uses at 100, 110 and 120 all still count at 159. At 160 the oldest is 60 seconds old and
  // makes room for one more.
  expect(guess('fox', 159)()).toBe('closed');
  expect(guess('owl', 159)).toThrow('Refused');
  expect(guess('fox', 160)).toThrow('Refused'); // the first one is forgotten
  expect(guess('fox', 160)()).toBe('closed');
  allowance.renew({ store, now: 160 }, 'fox');
  expect(guess('fox', 160)).toThrow('Refused');
  store.close();
});
