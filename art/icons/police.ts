/*
 * Draws a blue badge in the shape of a shield, with a five-pointed gold star over it.
 */
import { BLUE, GOLD } from '../base/colours.ts';
import { piece } from './felts.ts';

export const police =
  piece('M32 4L56 12C58 36 48 52 32 60C16 52 6 36 8 12Z', BLUE) +
  piece('M32 16L36.5 26.5L48 27.5L39 35L42 46L32 40L22 46L25 35L16 27.5L27.5 26.5Z', GOLD, { shade: 2, outline: 2.6 });
