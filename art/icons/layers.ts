import { type Colour, GOLD, INK, TEAL } from '../base/colours.ts';
import { patch } from '../base/patch.ts';
import { at, rule, type Svg } from '../base/svg.ts';
import { piece, seam } from './felts.ts';

const sheet = (x: number, y: number, colour: Colour): Svg =>
  at(x, y, 1, piece(patch(34, 34, 5), colour, { shade: 4 }) + seam('M6 6H28V28H6Z', 2));

/** One layer comes out from under the other. */
export const forward = sheet(8, 8, TEAL) + sheet(22, 22, GOLD) + rule('M39 48V31M31 38L39 30L47 38', INK, 5);

/** One layer goes behind the other. */
export const backward = sheet(8, 8, GOLD) + sheet(22, 22, TEAL) + rule('M14 44V59M7 52L14 59L21 52', INK, 5);
