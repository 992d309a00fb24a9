/*
 * Holds the colours and small props that the bathroom designs share. The props are drawn around
 * their own origin or from coordinates the caller gives.
 */
import { type Colour, INK } from '../../base/colours.ts';
import { at, ellipse, fill } from '../../base/svg.ts';
import { CREAM, piece, rod } from '../joinery/felt.ts';
import { each } from '../joinery/flat.ts';
import { rounded } from '../joinery/fronts.ts';

export const WHITE = '#FDFBF4';

export const WATER = '#A9D9E6';

/**
 * Faces left. The body comes first, so the head overlaps it, and the beak and eye sit on the head.
 */
export const duck = (x: number, y: number, size = 1, colour = '#F7CF3D') =>
  at(
    x,
    y,
    size,
    piece('M-15 -8C-18 2 10 4 14 -4L19 -15L8 -12C2 -10 -4 -12 -6 -14Z', colour, { shade: 3, outline: 1.7 }) +
      piece(ellipse(-9, -17, 8.5), colour, { shade: 2, outline: 1.7 }) +
      piece('M-16 -17L-25 -14L-15 -11Z', '#E8833A', { shade: 0, outline: 1.4 }) +
      fill(ellipse(-11, -19, 1.7), INK),
  );

/**
 * Bubbles are painted in list order, so later ones overlap earlier ones.
 */
export const foam = (bubbles: readonly (readonly [x: number, y: number, radius: number])[]) =>
  each(bubbles, ([x, y, radius]) =>
    piece(ellipse(x, y, radius), '#FFFFFF', { shade: 2, outline: 1.3, outlineColour: '#8FB8C8' }),
  );

/**
 * The handles start at -10, inside the cup's span of -17 to 0, and the cup is painted last to hide
 * their ends.
 */
export const brushes = (x: number, y: number, one: Colour, other: Colour, size = 1) =>
  at(
    x,
    y,
    size,
    rod('M-3 -10L-8 -31', one, 2.6) +
      rod('M3 -10L7 -30', other, 2.6) +
      fill(rounded(-12, -36, 7, 6, 2) + rounded(4, -36, 7, 6, 2), '#FFFFFF') +
      piece('M-8 -17H8L6 0Q0 3 -6 0Z', CREAM, { shade: 2, outline: 1.6 }),
  );
