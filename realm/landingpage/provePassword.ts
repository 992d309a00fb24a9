import type { Call } from '../framework/Call.ts';
import { perRealm } from '../framework/perRealm.ts';
import { refusal } from '../framework/Refusal.ts';
import { text } from '../framework/text.ts';
import { isPassword } from './passwords.ts';

/** Number of wrong passwords, within TRY_PERIOD seconds, that close an account for a while. */
const MOST_TRIES = 10;
const TRY_PERIOD = 300;

/** When wrong passwords were tried, by account. */
const wrongTries = perRealm(() => new Map<number, number[]>());

/** Whether this is the password of an account, given with its hash. Refuses to look after too many wrong ones. */
export async function provePassword(
  { realm, now }: Call,
  player: number,
  password: string,
  hashed: string | undefined,
): Promise<boolean> {
  const tries = (wrongTries(realm).get(player) ?? []).filter((time) => Math.abs(now - time) < TRY_PERIOD);
  if (tries.length >= MOST_TRIES) throw refusal({ errorText: text(5941) });
  // Each counts as wrong until it has proved right: others may be tried at the same moment.
  wrongTries(realm).set(player, [...tries, now]);
  if (hashed === undefined || !(await isPassword(password, hashed))) return false;
  wrongTries(realm).delete(player);
  return true;
}
