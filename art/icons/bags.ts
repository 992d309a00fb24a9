/*
 * Stacks a bag from back to front: the handle first so that the body hides its ends, then the
 * lighter flap, then the clasp at y 40, where the flap's curve hangs lowest.
 */
import { GOLD, light, line } from '../base/colours.ts';
import { ellipse, rule } from '../base/svg.ts';
import { PEACH, piece } from './felts.ts';

export const bags =
  rule('M16 28C16 4 48 4 48 28', line(PEACH), 7) +
  piece('M6 26H58L55 54C55 58 52 59 49 59H15C12 59 9 58 9 54Z', PEACH) +
  piece('M6 24H58V34Q32 46 6 34Z', light(PEACH, 0.2), { shade: 3 }) +
  piece(ellipse(32, 40, 4.4), GOLD, { outline: 2, outlineColour: line(PEACH), shade: 0 });
