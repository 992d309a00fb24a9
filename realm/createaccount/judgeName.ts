import { SETTINGS } from '../realmData/feature.ts';
import type { TextId } from '../framework/text.ts';
import type { Store } from '../store.ts';
import { isStopped } from '../words/words.ts';
import { FIRST_NAMES, SURNAMES } from './realNames.ts';

const SHORTEST = 2;
const LONGEST = 15;

const ILLEGAL = new RegExp(SETTINGS.legalCharacters, 'i');
const TELEPHONE = /(?:\d *){7}/;
const STREET = /\d.* (?:street|st|road|rd|avenue|ave|lane|drive|close|square)\b|\b(?:street|road|avenue|lane) \d/;
/** Nobody should pass for somebody who works here. */
const STAFF = /tesku|admin|moderator|\bmods?\b|\bstaff\b|support|police|\bmarel\b|\btoben\b|\bdrummel\b/;

/** A first name with a surname behind it, also written as one word. */
function couldBeReal(name: string): boolean {
  const words = name.split(' ');
  if (words.length > 1) return FIRST_NAMES.has(words[0] ?? '') && SURNAMES.has(words.at(-1) ?? '');
  const together = name.replace(/\d+$/, '');
  return Array.from(together).some(
    (_letter, at) => FIRST_NAMES.has(together.slice(0, at)) && SURNAMES.has(together.slice(at)),
  );
}

/** Text id of what speaks against a name, or nothing where somebody can be called that. Who has it already may write it anew. */
export function judgeName(store: Store, name: string, player?: number): TextId | undefined {
  if (ILLEGAL.test(name)) return 1170;
  if (name !== name.trim()) return 1185;
  if (/\s\s/.test(name)) return 1186;
  if (name.length < SHORTEST) return 5724;
  if (name.length > LONGEST) return 5725;
  const lowerCase = name.toLowerCase();
  if (STAFF.test(lowerCase)) return 5726;
  if (TELEPHONE.test(lowerCase) || STREET.test(lowerCase)) return 5723;
  if (isStopped(name)) return 5721;
  if (couldBeReal(lowerCase)) return 5722;
  return isTaken(store, name, player) ? 5720 : undefined;
}

/** The names of accounts that were deleted stay theirs. */
function isTaken(store: Store, name: string, player = 0): boolean {
  const sql = `select 1 from accounts where name = ? and id <> ?
    union all select 1 from deleted_accounts where name = ?`;
  return store.row(sql, name, player, name) !== undefined;
}
