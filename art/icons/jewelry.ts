/*
 * Draws a necklace as a gold stitch over a wider line on the same path, then hangs a red stone
 * over its lowest point.
 */
import { GOLD, line } from '../base/colours.ts';
import { stitch } from '../base/felt.ts';
import { rule } from '../base/svg.ts';
import { RED, piece } from './felts.ts';

const NECKLACE = 'M10 8C10 34 22 44 32 44C42 44 54 34 54 8';

export const jewelry =
  rule(NECKLACE, line(GOLD), 8) +
  stitch(NECKLACE, GOLD, 4, '5 4') +
  piece('M32 38L42 48L32 61L22 48Z', RED, { shade: 3 });
