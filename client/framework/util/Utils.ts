/*
 * Gathers small helpers for lists, records and page addresses in one object, beside the containers
 * and the markup filter that it passes on from their own modules. The address of the window takes
 * one path: its query goes through the parser, and a result without keys becomes null.
 */
import { filterHTML } from '../dom/safeText.ts';
import { Queue } from './Queue.ts';
import { ToggleSet } from './ToggleSet.ts';

/** Shuffles in place. */
function shuffleArray<Items extends unknown[]>(items: Items): Items {
  // Fisher-Yates: every place from the end swaps with a random one at or before it, itself
  // included, which keeps all orders equally likely.
  for (let last = items.length - 1; last > 0; last--) {
    const other = Math.floor(Math.random() * (last + 1));
    [items[last], items[other]] = [items[other], items[last]];
  }
  return items;
}

/**
 * Keys and values of a page's address, "?/walls/wallm.fjor&accountId=5". What stands before the first "&" is the page.
 * Of several equal keys the first counts; nothing is decoded.
 */
function parseQueryString(query: string): Record<string, string> {
  const text = query.replace(/^\?/, '');
  // Without a separator this is -1, so the slice below starts at 0 and the page itself becomes a
  // pair.
  const pageEnds = text.search(/[?&]/);
  const pairs = text.slice(pageEnds + 1).split(/[?&]/);
  return Object.fromEntries(
    pairs.toReversed().flatMap((pair) => {
      // "fenbys" alone becomes its own value; "x=1=2" leaves something in `more` and is dropped.
      // The pairs come reversed because the last entry written wins, which is then the first in
      // the address.
      const [key = '', value = key, ...more] = pair.split('=');
      return more.length === 0 ? [[key, value]] : [];
    }),
  ) as Record<string, string>;
}

function getQueryObject(): Record<string, string> | null {
  const query = parseQueryString(window.location.search);
  return Object.keys(query).length > 0 ? query : null;
}

function getObjectKeyFromValue(record: object, value: unknown): string | null {
  return Object.entries(record).find((entry) => entry[1] === value)?.[0] ?? null;
}

export const Utils = {
  Queue,
  ToggleSet,
  newQueue: <Item>(): Queue<Item> => new Queue<Item>(),
  shuffleArray,
  parseQueryString,
  getQueryObject,
  getObjectKeyFromValue,
  filterHTML,
  shallowClone: <Values extends object>(record?: Values | null): Values => ({ ...record }) as Values,
  stringStartsWith: (text: string, prefix: string): boolean => text.startsWith(prefix),
};
