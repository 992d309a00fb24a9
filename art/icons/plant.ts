/*
 * Draws a dented metal thimble first, then a stem rising from it with two leaves in different
 * greens.
 */
import { line } from '../base/colours.ts';
import { ellipse, fill, rule } from '../base/svg.ts';
import { GREEN, METAL, piece } from './felts.ts';

/**
 * Two rows of three ellipses joined into one path, so that a single fill paints them together.
 */
const dents = [43, 51].flatMap((y) => [23, 32, 41].map((x) => ellipse(x, y, 2.2))).join('');

/** A sprout in a thimble. */
export const plant =
  piece('M14 34H50L45 58Q32 62 19 58Z', METAL) +
  fill(dents, '#8D94AB') +
  rule('M32 34V20', line(GREEN), 6) +
  piece('M32 24C14 26 8 14 10 6C24 4 32 12 32 24Z', '#6BA55F', { shade: 4 }) +
  piece('M32 20C32 8 42 2 54 4C56 14 48 24 32 20Z', '#8FBF6A', { shade: 4 });
