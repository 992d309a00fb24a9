/*
 * Draws a bird facing right, built from back to front: the body covers the root of the tail, and
 * wing, beak and eye lie on the body.
 */
import { GOLD, INK, line } from '../base/colours.ts';
import { ellipse, fill, rule } from '../base/svg.ts';
import { CREAM, piece, RED } from '../icons/felts.ts';

/**
 * Also gives the legs their colour, through line(), so they change along with the body.
 */
const FEATHERS = '#F0803C';

export const phoenix =
  piece('M25 44C8 50 -2 36 3 18C8 24 11 24 12 12C20 18 20 26 28 30Z', RED, { shade: 4 }) +
  piece('M16 42C14 22 28 12 42 16C56 20 58 36 50 46C42 58 18 58 16 42Z', FEATHERS, { shade: 6 }) +
  piece('M34 17C30 10 34 3 38 1C39 6 42 7 45 3C48 8 50 14 46 20Z', GOLD, { shade: 3 }) +
  piece('M20 38C26 28 40 32 38 44C36 54 22 52 12 58C18 50 16 44 20 38Z', GOLD, { shade: 4 }) +
  piece('M51 26L63 31L51 35Z', CREAM, { shade: 0 }) +
  fill(ellipse(43, 27, 3.8, 4.6), INK) +
  fill(ellipse(41.8, 25.5, 1.5), '#FFF') +
  rule('M24 55L22 62M36 55L37 62', line(FEATHERS), 4);
