/*
 * Layers the bow from back to front: tails, loops, their stitches, the middle and the face.
 */
import { felt, stitch } from '../base/felt.ts';
import { type Svg } from '../base/svg.ts';
import { eyes, smile } from './parts.ts';

const SATIN = '#D8567F';
/**
 * The right loop is the left one with x negated. Both end at x -10 and 10, under the middle, which
 * is drawn later.
 */
const LOOPS = 'M-10 -8C-26 -34 -48 -32 -48 -12C-48 8 -26 12 -10 2ZM10 -8C26 -34 48 -32 48 -12C48 8 26 12 10 2Z';
/**
 * Mirrored as well. The corner at 17, 37 between 30, 40 and 10, 47 cuts the notch into a ribbon's
 * end.
 */
const TAILS =
  'M-6 4C-12 20 -24 30 -30 40L-17 37L-10 47C-4 34 0 20 2 8ZM6 4C12 20 24 30 30 40L17 37L10 47C4 34 0 20 -2 8Z';

/** A bow that is always dressed for a party. */
export const ribbon: Svg =
  felt(TAILS, SATIN, { shade: 4 }) +
  felt(LOOPS, SATIN, { shade: 6 }) +
  stitch(
    'M-17 -6C-26 -22 -40 -22 -40 -11C-40 0 -28 3 -18 0M17 -6C26 -22 40 -22 40 -11C40 0 28 3 18 0',
    '#FFE3EA',
    2.2,
    '5 4',
  ) +
  felt('M-19 -19C-8 -25 8 -25 19 -19C24 -8 24 4 19 13C8 19 -8 19 -19 13C-24 4 -24 -8 -19 -19Z', SATIN, { shade: 6 }) +
  eyes(0, -6, 19, 8) +
  smile(0, 6, SATIN, 6);
