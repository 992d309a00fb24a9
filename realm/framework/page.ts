import { type Check, whole } from './checks.ts';

/** Which part of a list a client asks for. */
export interface Page {
  /** Place of the first one, from 0. */
  index: number;
  amount: number;
}

/** No screen shows more at once. */
const MOST = 100;

const notBelowNought: Check<number> = (value): value is number => whole(value) && value >= 0;

/** What a handler takes that answers with a part of a list: `takes: { ...pageFields, postId: whole }`. */
export const pageFields = { index: notBelowNought, amount: notBelowNought };

/** The values for `limit ? offset ?`. A list of which clients ask for more at once names how many. */
export const limitOf = ({ index, amount }: Page, most = MOST): [limit: number, offset: number] => [
  Math.min(amount, most),
  index,
];

export function pageOf<Item>(list: readonly Item[], asked: Page, most?: number): Item[] {
  const [limit, offset] = limitOf(asked, most);
  return list.slice(offset, offset + limit);
}
