/*
 * Prints four moustaches on one wide tile, each with a small turn of its own.
 */
import { dark } from '../base/colours.ts';
import { at, fill } from '../base/svg.ts';
import { printed } from './pattern.ts';

const STRAW = '#E9CFA0';
const moustache = fill(
  'M0 -3C5 -9 13 -6 15 -1C17 2 21 1 22 -2C23 6 15 9 9 7C5 6 2 3 0 2C-2 3 -5 6 -9 7C-15 9 -23 6 -22 -2C-21 1 -17 2 -15 -1C-13 -6 -5 -9 0 -3Z',
  dark(STRAW, 0.4),
);
/**
 * Centres lie 37 or 38 apart, also across the tile's edge (131 to 150 + 19), and alternate between
 * two heights.
 */
const PLACES: [x: number, y: number, turn: number][] = [
  [19, 16, -5],
  [56, 47, 4],
  [94, 16, 6],
  [131, 47, -3],
];

export const moustaches = printed(
  STRAW,
  150,
  63,
  PLACES.map(([x, y, turn]) => at(x, y, 0.72, moustache, turn)).join(''),
);
