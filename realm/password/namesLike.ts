import type { FoundAccount } from '../../contract/password.ts';
import { AccountType } from '../../contract/codes/accounts.ts';
import type { AccountRow } from '../accounts/accounts.ts';
import type { Store } from '../store.ts';

const MOST = 10;
/** So many letters may be wrong, missing or too many. */
const MOST_FAULTS = 2;
/** Fewer letters are in the names of half the world. */
const SHORTEST_PART = 3;

const plain = (name: string): string => name.toLowerCase().replaceAll(/[^\p{L}\p{N}]/gu, '');

/** How many letters have to be changed, added or taken away to make one word the other; at least so many where it is too many. */
function faults(one: string, other: string): number {
  const missing = Math.abs(one.length - other.length);
  if (missing > MOST_FAULTS) return missing;
  let row = Array.from({ length: other.length + 1 }, (_, i) => i);
  for (let i = 0; i < one.length; i++) {
    const next = [i + 1];
    for (let j = 0; j < other.length; j++) {
      const swap = (row[j] ?? 0) + Number(one[i] !== other[j]);
      next.push(Math.min(swap, (row[j + 1] ?? 0) + 1, (next[j] ?? 0) + 1));
    }
    row = next;
  }
  return row.at(-1) ?? 0;
}

/** The figure alone, without the Fenby that walks along. */
const figureOf = ({ avatar }: Pick<AccountRow, 'avatar'>): string => {
  const { avatarString } = JSON.parse(avatar) as { avatarString: string };
  return JSON.stringify({ avatarString });
};

/** Players whose names are like what somebody remembers of theirs, the nearest first. */
export function namesLike(store: Store, remembered: string): FoundAccount[] {
  const words = plain(remembered);
  if (!words) return [];
  return store
    .rows<Pick<AccountRow, 'id' | 'name' | 'avatar'>>(
      'select id, name, avatar from accounts where type = ?',
      AccountType.NORMAL,
    )
    .flatMap((account) => {
      const name = plain(account.name);
      const distance = faults(words, name);
      const isLike =
        (words.length >= SHORTEST_PART && name.includes(words)) ||
        (distance <= MOST_FAULTS && distance < words.length / 2);
      return isLike ? [{ account, distance }] : [];
    })
    .toSorted((a, b) => a.distance - b.distance)
    .slice(0, MOST)
    .map(({ account }) => ({ accountId: account.id, name: account.name, avatar: figureOf(account) }));
}
