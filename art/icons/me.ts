import { type Colour, DAWN, TEAL } from '../base/colours.ts';
import { ellipse, fill, type Svg } from '../base/svg.ts';
import { RED, SKIN, piece } from './felts.ts';

/** A portrait in its frame. */
export const framed = (frame: Colour): Svg =>
  piece('M8 10C24 7 40 7 56 10C58 26 58 40 56 56C40 59 24 59 8 56C6 40 6 26 8 10Z', frame) +
  piece('M15 17H49V49H15Z', DAWN, {
    outline: 2.4,
    shade: 3,
    inside:
      fill(ellipse(32, 30, 9), SKIN) +
      fill('M22 28C20 14 44 14 42 28C38 22 30 24 22 28Z', '#4A2E23') +
      fill('M14 52C16 40 48 40 50 52Z', TEAL),
  });

export const me = framed(RED);
