import { BlockMask } from '../../contract/codes/accounts.ts';
import type { Store } from '../store.ts';

export const blockTable = `
  create table blocks (
    blocker integer not null references accounts on delete cascade,
    blocked integer not null references accounts on delete cascade,
    since integer not null,
    primary key (blocker, blocked)
  ) strict, without rowid`;

/** Whether `one` has blocked `other`. */
export function hasBlocked(store: Store, one: number, other: number): boolean {
  return store.row('select 1 from blocks where blocker = ? and blocked = ?', one, other) !== undefined;
}

/** Who of the two has blocked whom, as the bits that `player` sees. 0: neither has. */
export function blockMask(store: Store, player: number, other: number): BlockMask | 3 {
  const { NOT_BLOCKED, HAS_BLOCKED, HAS_BEEN_BLOCKED } = BlockMask;
  const hasBeen = hasBlocked(store, other, player);
  if (hasBlocked(store, player, other)) return hasBeen ? 3 : HAS_BLOCKED;
  return hasBeen ? HAS_BEEN_BLOCKED : NOT_BLOCKED;
}

/** Account ids of those whom a player has blocked, or who have blocked that player: neither sees the other's things. */
export function blockedEitherWay(store: Store, player: number): number[] {
  return store.numbers(
    'select blocked from blocks where blocker = ? union select blocker from blocks where blocked = ?',
    player,
    player,
  );
}
