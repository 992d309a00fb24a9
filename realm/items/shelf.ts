import type { Price } from '../accounts/purse.ts';
import { startOf, WEEK } from './collections.ts';

/** Seconds from one delivery to the next. What came with it makes room two deliveries later. */
const ROUND = 2 * WEEK;
const STAY = 2 * ROUND;
/** By so many seconds each category is behind the one before: on any day a few have something new, and most have not. */
const SHIFT = ROUND / 21;
/** Of a category so many stand there at once, but never more than one of so many: what has gone comes back late. */
const MOST = 18;
const ONE_OF = 6;

/** When something comes into a shop and leaves it again, in Unix seconds. */
export interface Stay<Piece> {
  piece: Piece;
  inTs: number;
  toTs: number;
}

/** What comes and goes on one shelf within a week: every other week the older half of it is replaced. */
export function passing<Piece>(shelf: readonly Piece[], category: number, week: number): Stay<Piece>[] {
  const half = Math.ceil(Math.min(MOST, shelf.length / ONE_OF) / 2);
  const behind = category * SHIFT;
  const stays: Stay<Piece>[] = [];
  let delivery = Math.floor((startOf(week) - STAY - behind) / ROUND) + 1;
  for (let inTs = delivery * ROUND + behind; inTs < startOf(week + 1); inTs += ROUND, delivery++) {
    for (let number = delivery * half; number < (delivery + 1) * half; number++) {
      const piece = shelf[number % shelf.length];
      if (piece !== undefined) stays.push({ piece, inTs, toTs: inTs + STAY });
    }
  }
  return stays;
}

/** As shops show it: what can be had for diamonds, then what costs sapphires, and of both the newest first. */
export function inShopOrder(one: Offer, other: Offer): number {
  return Number(one.sapphires > 0) - Number(other.sapphires > 0) || other.inTs - one.inTs;
}

type Offer = Required<Price> & { inTs: number };
