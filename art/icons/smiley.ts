/*
 * Draws a peach face with a darker ring inside its rim, two short upright lines for eyes and a
 * stitched smile over the ring.
 */
import { INK, dark } from '../base/colours.ts';
import { stitch } from '../base/felt.ts';
import { ellipse, rule } from '../base/svg.ts';
import { PEACH, piece } from './felts.ts';

export const smiley =
  piece(ellipse(32, 32, 27), PEACH) +
  `<circle cx="32" cy="32" r="20" fill="none" stroke="${dark(PEACH, 0.2)}" stroke-width="2.4"/>` +
  rule('M24 21v9M40 21v9', INK, 5.5) +
  stitch('M19 39C24 49 40 49 45 39', INK, 4, '6 5');
