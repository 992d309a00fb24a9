import { INK } from '../base/colours.ts';
import { ellipse, fill, rule } from '../base/svg.ts';
import { piece } from '../icons/felts.ts';

/** A looking glass that is sad: nothing was found, or nothing helps. */
export const sorry =
  piece(ellipse(27, 27, 21), '#D9A871', { shade: 4 }) +
  piece(ellipse(27, 27, 15), '#DDF0F2', { shade: 3, outline: 2.4 }) +
  piece('M41 46L47 40L61 54Q62 62 54 61Z', '#C8473A', { shade: 4 }) +
  fill(ellipse(22, 25, 2.4) + ellipse(32, 25, 2.4), INK) +
  rule('M22 34Q27 30 32 34', INK, 2.6);
