/*
 * Draws an upright wooden handle and metal head, then turns both 38 degrees about the centre.
 */
import { METAL, piece, WOOD } from './felts.ts';

export const hammer = `<g transform="rotate(38 32 32)">${
  piece('M27 22H37V64Q32 67 27 64Z', WOOD, { shade: 3 }) +
  piece('M12 2H46Q56 4 56 22H46V18H12Q8 10 12 2Z', METAL, { shade: 4 })
}</g>`;
