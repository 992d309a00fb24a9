/*
 * Lays a smaller face on a disc, which leaves a rim of 27 - 19 = 8 units; one bent path draws both
 * hands.
 */
import { INK, OAT, TEAL } from '../base/colours.ts';
import { ellipse, rule } from '../base/svg.ts';
import { piece } from './felts.ts';

export const clock =
  piece(ellipse(32, 32, 27), TEAL) +
  piece(ellipse(32, 32, 19), OAT, { shade: 2, outline: 2.4 }) +
  rule('M32 20V33L41 38', INK, 5);
