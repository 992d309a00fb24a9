/*
 * Draws one teal shoe from the side, then a cream sole over its lower edge and two short laces.
 */
import { TEAL } from '../base/colours.ts';
import { rule } from '../base/svg.ts';
import { CREAM, THREAD, piece } from './felts.ts';

export const shoes =
  piece('M8 14H26C28 26 38 30 50 34C58 36 60 42 60 48H5C5 34 8 26 8 14Z', TEAL) +
  piece('M4 46H61V55H8C5 55 4 52 4 46Z', CREAM, { shade: 2 }) +
  rule('M27 24l8 -3M32 30l8 -3', THREAD, 3.4);
