/*
 * Draws a red skirt with three pleat lines as its inside, then a gold waistband over its top edge.
 */
import { GOLD } from '../base/colours.ts';
import { rule } from '../base/svg.ts';
import { RED, piece } from './felts.ts';

export const skirts =
  piece('M20 10H44L58 54Q32 62 6 54Z', RED, { inside: rule('M27 10L20 60M37 10L44 60M32 10V62', '#8D2A2C') }) +
  piece('M19 7H45V15H19Z', GOLD, { outline: 2.6, shade: 2 });
