/*
 * Counts what happens to ads by answering requests for a tiny picture at fixed addresses.
 * Campaigns and ad tags carry these addresses; when one is requested, its path becomes the key of
 * the tally, so address and count can't drift apart.
 */
import type { Realm } from '../framework/Realm.ts';
import { type Exchange, HttpError } from '../framework/web/Exchange.ts';
import { tally } from '../tracking/tally.ts';

/** What is counted, and of whom. */
export const EVENTS = [
  'impression',
  'creativeView',
  'start',
  'firstQuartile',
  'midpoint',
  'thirdQuartile',
  'complete',
  'click',
  'close',
  'skip',
  'error',
] as const;
type Counted = 'campaign' | 'way-to-moon' | 'moon' | 'any' | 'now-and-then' | 'collection';
const COUNTED: Counted[] = ['campaign', 'way-to-moon', 'moon', 'any', 'now-and-then', 'collection'];

/** Address of a picture that counts whenever it is asked for. */
export const counter = (of: Counted, event: (typeof EVENTS)[number]): string => `/seen/${of}/${event}.gif`;

/**
 * Six subjects with eleven events each make 66 addresses. Checking against them keeps a request
 * from adding a tally key of its own.
 */
const ADDRESSES = new Set(COUNTED.flatMap((of) => EVENTS.map((event) => counter(of, event))));

/** The smallest picture that there is. */
const PIXEL = Buffer.from('R0lGODlhAQABAIAAAAAAAP///yH5BAEAAAAALAAAAAABAAEAAAIBRAA7', 'base64');

export function countView(exchange: Exchange, { store }: Realm): void {
  const { path } = exchange;
  if (!ADDRESSES.has(path)) throw new HttpError(404, 'This is not counted');
  tally(store, path, 0);
  // A stored copy would answer later views without a request, and they would go uncounted.
  exchange.send(200, PIXEL, { 'content-type': 'image/gif', 'cache-control': 'no-store' });
}
