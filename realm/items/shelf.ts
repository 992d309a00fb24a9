import { startOf, WEEK } from './collections.ts';

/** For how long something stands in a shop that belongs to no collection, in seconds. */
const STAY = 3 * WEEK;
/** Of a category so many stand there at once, but never more than one of so many: what has gone comes back late. */
const MOST = 18;
const ONE_OF = 6;
/** Seconds by which each category is behind the one before, so that not everything comes at once. */
const SHIFT = 1000;

/** When something comes into a shop and leaves it again, in Unix seconds. */
export interface Stay<Piece> {
  piece: Piece;
  inTs: number;
  toTs: number;
}

/** What comes and goes on one shelf within a week: each piece stays for some weeks, then the next one takes its place. */
export function passing<Piece>(shelf: readonly Piece[], category: number, week: number): Stay<Piece>[] {
  if (shelf.length === 0) return [];
  const places = Math.min(MOST, Math.ceil(shelf.length / ONE_OF));
  const pause = STAY / places;
  const inTsOf = (number: number) => Math.floor(number * pause) + category * SHIFT;
  const first = Math.floor((startOf(week) - STAY - category * SHIFT) / pause) + 1;
  const stays: Stay<Piece>[] = [];
  for (let number = first; inTsOf(number) < startOf(week + 1); number++) {
    const piece = shelf[number % shelf.length];
    if (piece !== undefined) stays.push({ piece, inTs: inTsOf(number), toTs: inTsOf(number) + STAY });
  }
  return stays;
}
