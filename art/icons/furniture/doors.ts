/*
 * Builds an arched door with a barred window, a stitched panel and a knob. The bars and the knob's
 * outline take the line colour of GREEN, so another door colour must be changed in all three
 * places.
 */
import { GOLD, line } from '../../base/colours.ts';
import { stitch } from '../../base/felt.ts';
import { ellipse, rule } from '../../base/svg.ts';
import { GREEN, piece } from '../felts.ts';

export const doors =
  piece('M12 60V24Q12 4 32 4Q52 4 52 24V60Z', GREEN, { shade: 6 }) +
  piece('M20 33V24Q20 12 32 12Q44 12 44 24V33Z', '#CBE8EE', { shade: 3, outline: 2.8 }) +
  rule('M32 13V32M21 24H43', line(GREEN), 3) +
  stitch('M20 40H44V55H20Z', '#C4DBA8', 2) +
  piece(ellipse(45, 43, 3.6), GOLD, { shade: 0, outline: 2, outlineColour: line(GREEN) });
