import { type Colour, dark } from '../base/colours.ts';
import { felt } from '../base/felt.ts';
import type { Svg } from '../base/svg.ts';

/** Below a pin; the page writes the grade on it. */
export const ribbon = (colour: Colour): Svg =>
  felt('M1 6L10 3V21L1 24L5 15ZM63 6L54 3V21L63 24L59 15Z', dark(colour, 0.22), { shade: 0, outline: 2.6 }) +
  felt('M8 2Q32 7 56 2V20Q32 25 8 20Z', colour, { shade: 3, outline: 2.6 });
