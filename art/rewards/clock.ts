import { INK, line, OAT, TEAL } from '../base/colours.ts';
import { ellipse, rule } from '../base/svg.ts';
import { piece } from '../icons/felts.ts';

/** Around 0, 0. */
export const clock =
  piece(ellipse(0, 0, 15), OAT, { shade: 4, outlineColour: line(TEAL) }) + rule('M0 -8V0L6 4', INK, 3.4);
