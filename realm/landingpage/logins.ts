import { createHash, randomBytes } from 'node:crypto';
import type { ClientDataRecord } from '../../contract/accounts.ts';
import type { Call } from '../framework/Call.ts';
import { fact } from '../framework/facts.ts';
import { perRealm } from '../framework/perRealm.ts';
import type { Session } from '../framework/pipe/Session.ts';
import type { Turn } from '../framework/Turn.ts';
import type { Store } from '../store.ts';
import { clientData } from './clientData.ts';

/** Keys by which a device logs in by itself. Only their hashes are kept. */
export const keyTable = `
  create table login_keys (
    hash text primary key,
    player integer not null references accounts on delete cascade,
    made integer not null
  ) strict, without rowid`;

export const SHARED_PASSWORD = 'password of the own players';

/** From how many devices somebody can come in by themselves; the one that logged in first asks for the password again. */
const MOST_KEYS = 10;

const hashOf = (key: string): string => createHash('sha256').update(key).digest('base64url');

export function makeKey(store: Store, player: number, made: number): string {
  const key = randomBytes(24).toString('base64url');
  const hash = hashOf(key);
  store.insert('login_keys', { hash, player, made });
  store.run(
    `delete from login_keys where player = ? and hash not in
      (select hash from login_keys where player = ? order by hash = ? desc, made desc limit ?)`,
    player,
    player,
    hash,
    MOST_KEYS,
  );
  return key;
}

export function playerOfKey(store: Store, key: string): number | undefined {
  return store.row<{ player: number }>('select player from login_keys where hash = ?', hashOf(key))?.player;
}

/** With which key each client logs in next time. */
const keysInUse = perRealm(() => new WeakMap<Session, string>());

export function noteKey({ realm, session }: Call, key: string): void {
  keysInUse(realm).set(session, hashOf(key));
}

/** A key for the device that has just logged in. */
export function giveKey(call: Call, player: number): string {
  const key = makeKey(call.store, player, call.now);
  noteKey(call, key);
  return key;
}

/** After a new password all other devices have to ask for it; the client that has set it, while logged in, stays in. */
export function revokeOtherKeys({ realm, store, session }: Call, player: number): void {
  const own = session.player === player ? keysInUse(realm).get(session) : undefined;
  store.run('delete from login_keys where player = ? and hash <> ?', player, own ?? '');
}

export function revokeKey(store: Store, key: string): void {
  store.run('delete from login_keys where hash = ?', hashOf(key));
}

/** Who has this name, and the hash of the password; that is missing where nobody can log in. */
export function findLogin(store: Store, name: string): { id: number; password: string | undefined } | undefined {
  const account = store.row<{ id: number; password: string | null; is_own: number }>(
    'select id, password, is_own from accounts where name = ?',
    name.trim(),
  );
  if (!account) return undefined;
  const { id, password, is_own: isOwn } = account;
  return { id, password: password ?? (isOwn ? fact(store, SHARED_PASSWORD) : undefined) };
}

/** Throws a player out, who reads these words first. */
export function throwOut(turn: Turn, player: number, message?: string, title?: string): void {
  turn.tell(player, 'app.kick', { ...(message && { message }), ...(title && { messageBoxTitle: title }) });
  turn.afterwards(() => {
    for (const session of turn.realm.sessions.ofPlayer(player)) session.isOver = true;
  });
}

/** Logs a player in at the client that asks. Where they were logged in before, that client hears so and ends. */
export function logIn(call: Call, player: number): ClientDataRecord {
  const { realm, session } = call;
  call.afterwards(() => {
    for (const other of realm.sessions.ofPlayer(player)) {
      if (other === session) continue;
      other.pipe?.push('pipe.loggedInElsewhere', {});
      other.isOver = true;
    }
    session.player = player;
    session.isOver = false;
  });
  return clientData(call, player);
}
