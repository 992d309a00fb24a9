/*
 * Draws a landscape in a frame of the given colour, whose line colour also edges the window. The
 * land runs from 8 to 56 while the window spans 11 to 53, so no gap shows at the sides.
 */
import { type Colour, GOLD, line } from '../base/colours.ts';
import { ellipse, fill, rule, type Svg } from '../base/svg.ts';
import { piece } from '../icons/felts.ts';

const NEAR = '#5B9C6A';

/** A framed view of the land: a background for looks. */
export const painting = (frame: Colour): Svg =>
  piece('M5 10Q32 7 59 10Q61 32 59 54Q32 57 5 54Q3 32 5 10Z', frame, { shade: 4 }) +
  piece('M11 15H53V49H11Z', '#A9DCD3', {
    shade: 0,
    outline: 2.4,
    outlineColour: line(frame),
    inside:
      fill('M8 30H56V52H8Z', '#FDE9C6') +
      fill(ellipse(42, 26, 5.5), GOLD) +
      fill('M8 40C20 30 30 38 56 34V52H8Z', '#A3C27A') +
      fill('M8 42C22 34 34 48 56 38V52H8Z', NEAR) +
      rule('M8 42C22 34 34 48 56 38', line(NEAR), 2),
  });
