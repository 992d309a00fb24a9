/*
 * Draws three bands with loose thread ends once and uses that drawing for both wrists.
 */
import type { Colour } from '../../base/colours.ts';
import { cord } from '../../base/felt.ts';
import { rule } from '../../base/svg.ts';
import { type Design, sprite } from '../garment.ts';

/**
 * `y` is the height of the ends; the middle hangs 1.5 lower, half the control point's 3.
 */
const band = (y: number, colour: Colour) => {
  const path = `M-9 ${y}Q0 ${y + 3} 9 ${y}`;
  return cord(path, colour, 4, 7);
};

/** Knotted friendship bands on both wrists. */
export const bands: Design = (_cut, { main, second, thread }) => {
  const art = band(-5, main) + band(1, second) + band(7, thread) + rule('M-9 8l-5 8M-8 9l-1 9', thread, 2.4);
  return [sprite(160, art), sprite(30, art)];
};
