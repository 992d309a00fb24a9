/*
 * Draws two small extras shared by several kitchen pieces, each returned as a string placed at a
 * page position.
 */
import { type Colour, line } from '../../base/colours.ts';
import { at } from '../../base/svg.ts';
import { piece, stroke } from '../joinery/felt.ts';

export const steam = (x: number, y: number) =>
  `<g opacity=".75">${stroke(`M${x - 7} ${y}q-6 -8 0 -15t0 -14M${x + 7} ${y - 5}q-6 -8 0 -15t0 -14`, '#FFFFFF', 3.2)}</g>`;

/**
 * The handle is painted first so that the body covers both of its ends.
 */
export const cup = (x: number, y: number, colour: Colour, size = 1) =>
  at(
    x,
    y,
    size,
    stroke('M7 -9q7 0 5 5q-2 3 -6 2', line(colour), 2) +
      piece('M-8 -12H8L6 -1Q0 2 -6 -1Z', colour, { shade: 2, outline: 1.5 }),
  );
