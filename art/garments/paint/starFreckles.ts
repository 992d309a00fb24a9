/*
 * Draws the star motif at each place in a table and joins them into one sprite.
 */
import { at } from '../../base/svg.ts';
import { type Design, sprite } from '../garment.ts';
import { MOTIFS } from '../motifs.ts';

/**
 * Each row holds x, y and scale.
 */
const STARS = [
  [-66, -28, 0.5],
  [-50, -18, 0.36],
  [-38, -30, 0.42],
  [60, -30, 0.42],
  [74, -20, 0.5],
  [88, -32, 0.36],
  [4, -112, 0.34],
] as const;

/** Stars for freckles. */
export const starFreckles: Design = (_cut, { main }) => [
  sprite(100, STARS.map(([x, y, scale]) => at(x, y, scale, MOTIFS.star(main))).join('')),
];
