/*
 * Draws a knitted gold hat, then a red brim across its lower edge and a cream bobble on its top.
 */
import { GOLD } from '../base/colours.ts';
import { ellipse } from '../base/svg.ts';
import { CREAM, RED, piece } from './felts.ts';

export const hats =
  piece('M10 42C6 18 22 10 32 10C42 10 58 18 54 42Z', { main: GOLD, second: '#9C6A10', weave: 'knit' }) +
  piece('M6 38H58V52H6Z', RED, { shade: 3 }) +
  piece(ellipse(32, 9, 7), CREAM, { shade: 2 });
