/*
 * Draws the handles first, so that the gingham body and the lighter rim cover their lower ends at
 * y 28.
 */
import { light, line } from '../base/colours.ts';
import { rule } from '../base/svg.ts';
import { WOOD, piece } from './felts.ts';

export const basket =
  rule('M16 28L26 8M48 28L38 8', line(WOOD), 7) +
  piece('M4 24H60L54 54C53 58 51 58 48 58H16C13 58 11 58 10 54Z', { main: WOOD, second: '#8A5535', weave: 'gingham' }) +
  piece('M3 22H61V31H3Z', light(WOOD, 0.2), { shade: 2 });
