/*
 * Draws a rail with one garment hung on it for each colour given, from left to right.
 */
import { type Colour, INK } from '../base/colours.ts';
import { cord, felt, stitch } from '../base/felt.ts';
import { at, rule, type Svg } from '../base/svg.ts';
import { THREAD, WOOD } from '../scenes/materials.ts';

export const RAIL = { width: 150, height: 112 };

/**
 * Four colours fill a rail: garments hang at 26, 59, 92 and 125, and a fifth at 158 would lie
 * outside the width of 150.
 */
export const RAILS: Colour[][] = [
  ['#7B4FA0', '#1F7A78', '#E4573D', '#FFF3DC'],
  ['#F2B138', '#3F78B0', '#B8456B', '#5B8C4A'],
];

const hung = (colour: Colour): Svg =>
  rule('M0 0V12', INK, 3) +
  felt('M0 10C8 14 18 20 18 28L16 100H-16L-18 28C-18 20 -8 14 0 10Z', colour, { shade: 6 }) +
  stitch('M-13 92H13', THREAD);

/** Clothes on their rail, on the wall of the fitting room. */
export const rail = (colours: readonly Colour[]): Svg =>
  cord('M7 7H143', WOOD, 6, 11) + colours.map((colour, i) => at(26 + i * 33, 7, 1, hung(colour))).join('');
