import { GOLD, POPPY } from '../base/colours.ts';
import { ellipse } from '../base/svg.ts';
import { piece, seam } from './felts.ts';

const bead = (x: number, y: number) => piece(ellipse(x, y, 5.5), POPPY, { outline: 2.6, shade: 1 });

/** The answer of a poll that leads. */
export const crown =
  piece('M8 52L4 18L20 30L32 8L44 30L60 18L56 52Z', GOLD, { outline: 4 }) +
  bead(4, 16) +
  bead(32, 8) +
  bead(60, 16) +
  seam('M14 44H50', 2.6);
