/*
 * Draws a fluffy tuft around the origin and then moves it, so `x` and `y` give the ball's middle,
 * not a corner.
 */
import type { Colour } from '../../base/colours.ts';
import { felt } from '../../base/felt.ts';
import { at, type Svg } from '../../base/svg.ts';

const TUFT =
  'M-26 0C-34 -8 -24 -16 -24 -16C-24 -28 -10 -26 -8 -30C0 -36 8 -28 12 -28C24 -28 22 -16 24 -12C34 -6 26 4 24 8C24 20 10 18 6 22C-4 28 -10 18 -14 18C-26 18 -24 6 -26 0Z';

/** A woolly ball on top of a hat. */
export const pompom = (x: number, y: number, colour: Colour): Svg => at(x, y, 1, felt(TUFT, colour, { shade: 7 }));
