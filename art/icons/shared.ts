/*
 * Draws the share arrow in green and adds a disc with a white tick at its lower right.
 */
import { LEAF } from '../base/colours.ts';
import { ellipse, rule } from '../base/svg.ts';
import { piece } from './felts.ts';
import { ARROW } from './share.ts';

export const shared =
  piece(ARROW, '#7DB35A') + piece(ellipse(48, 48, 13), LEAF, { shade: 2 }) + rule('M42 48L47 53L55 43', '#FFF', 4.5);
