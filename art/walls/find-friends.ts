/*
 * Draws square pictures of three children before a cloth with rays. The figures stand on points
 * below the lower edge, at 244 and 256 of 200, so their lowest part is cut off.
 */
import { type Colour, GOLD, SKY } from '../base/colours.ts';
import { rays } from '../base/rays.ts';
import { at, fill, type Svg } from '../base/svg.ts';
import { CAST } from '../figure/cast.ts';
import { figure } from '../figure/figure.ts';

export const FIND_FRIENDS = { width: 200, height: 200 };

type Child = keyof typeof CAST;

/** Three children close together; the words stand above them. */
const group = (cloth: Colour, ray: Colour, [left, right, middle]: [Child, Child, Child]): Svg =>
  fill('M0 0H200V200H0Z', cloth) +
  fill(rays(100, 160, 300, 14), ray) +
  at(38, 244, 0.31, figure(CAST[left])) +
  at(162, 244, 0.31, figure({ ...CAST[right], facing: 'left' })) +
  at(100, 256, 0.34, figure(CAST[middle]));

/**
 * Names go left, right, middle: the middle child is painted last, larger and over the other two.
 */
export const findFriends: Svg[] = [
  group(GOLD, '#F7C96A', ['girlInDots', 'boyInCap', 'toben']),
  group(SKY, '#C2E5DF', ['boyInCap', 'toben', 'marel']),
];
