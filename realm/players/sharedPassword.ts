import { randomInt } from 'node:crypto';
import { fact, keepFact } from '../framework/facts.ts';
import { SHARED_PASSWORD } from '../landingpage/logins.ts';
import { hashPassword, isPassword } from '../landingpage/passwords.ts';
import type { Store } from '../store.ts';

/** Short enough for the password field. */
const WORDS = ['wool', 'kite', 'felt', 'yarn', 'silk', 'lace', 'knot', 'hem', 'pin', 'spool', 'patch'];

const madeUp = (): string =>
  [WORDS[randomInt(WORDS.length)], WORDS[randomInt(WORDS.length)], randomInt(10, 100)].join(' ');

/**
 * Sees to it that the realm's own players have the password that is wished, or any.
 * Returns it where it is new: from then on only its hash is known.
 */
export async function settleSharedPassword(store: Store, wished: string | undefined): Promise<string | undefined> {
  const known = fact(store, SHARED_PASSWORD);
  if (known && (wished === undefined || (await isPassword(wished, known)))) return undefined;
  const password = wished ?? madeUp();
  keepFact(store, SHARED_PASSWORD, await hashPassword(password));
  return password;
}
