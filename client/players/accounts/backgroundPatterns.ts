import { backgroundPatternPicture } from '../../../contract/backgroundPatterns.ts';
import { AccountType } from '../../../contract/codes/accounts.ts';
import { settings } from '../../framework/start/settings.ts';

/** Where players choose a pattern, they stand in this order: plain colours first. */
const ORDER = [0, ...range(10, 16), ...range(25, 28), ...range(1, 9), ...range(17, 24), ...range(29, 49)];

/** Pictures of the patterns by their style class, in the order in which players choose. */
export const patternClassToUrl: Readonly<Record<string, string>> = Object.fromEntries(
  ORDER.map((number) => [`pattern-${number}`, backgroundPatternPicture(number)]),
);

/** Whatever their records say, these stand before patterns of their own. */
const FIXED: Partial<Record<AccountType, string>> = {
  [AccountType.FRIEND_MAREL_CHARACTER]: 'pattern-18',
  [AccountType.FRIEND_TOBEN_CHARACTER]: 'pattern-17',
  [AccountType.POLICE_CHARACTER]: 'pattern-2',
  [AccountType.COMMERCIAL]: 'pattern-9',
};

export function patternClassOf(type: AccountType, name: string, accountId: number, chosen: number): string {
  if (type === AccountType.COMMERCIAL) {
    if (name === settings.plainBrandName) return 'pattern-16';
    if (accountId === settings.plainBrandAccountId) return 'pattern-13';
  }
  return FIXED[type] ?? `pattern-${chosen}`;
}

function range(first: number, last: number): number[] {
  return Array.from({ length: last - first + 1 }, (_, i) => first + i);
}
