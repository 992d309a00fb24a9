/*
 * Holds the flower, leaf and bird that several outdoor designs share, each drawn about its own
 * origin for the caller to place.
 */
import { type Colour, INK, light } from '../../base/colours.ts';
import { ellipse, fill } from '../../base/svg.ts';
import { GREEN, piece, stroke } from '../joinery/felt.ts';
import { around } from '../joinery/flat.ts';

/**
 * Petals start 2 from the centre, and the heart, 5 in radius, is added last to hide their inner
 * ends.
 */
export const flower = (petal: Colour, heart: Colour, n = 6) =>
  around(n, piece('M0 -2C-7 -7 -6 -16 0 -16C6 -16 7 -7 0 -2Z', petal, { shade: 2, outline: 1.5 })) +
  piece(ellipse(0, 0, 5), heart, { shade: 1.5, outline: 1.5 });

export const leaf = (d: string, colour = GREEN) => piece(d, colour, { shade: 3, outline: 1.7 });

export const bird = (colour: Colour) =>
  piece('M-12 -8C-14 -20 4 -24 8 -14L15 -12L8 -9C8 2 -8 4 -12 -4L-22 -8Z', colour, { shade: 3, outline: 1.7 }) +
  fill(ellipse(3, -14, 1.8), INK) +
  stroke('M-6 -8q4 4 8 0', light(colour, 0.6), 1.5);
