/*
 * Layers a pot on its steam and side handles: the body covers the inner ends of the handles, and
 * the lid reaches y 30 to overlap the body's rim at 28.
 */
import { GOLD, light, line, SOFT, TEAL } from '../../base/colours.ts';
import { ellipse, rule } from '../../base/svg.ts';
import { METAL, piece, seam, strap } from '../felts.ts';

export const kitchen =
  rule('M22 10C18 6 26 5 22 1M40 10C36 6 44 5 40 1', SOFT, 3.2) +
  strap('M11 38H3M53 38H61', METAL, line(METAL), 4) +
  piece('M9 28H55V48Q55 58 45 58H19Q9 58 9 48Z', TEAL, { shade: 6 }) +
  seam('M15 48Q32 54 49 48') +
  piece('M7 30Q8 17 32 17Q56 17 57 30Z', light(TEAL, 0.2), { shade: 4 }) +
  piece(ellipse(32, 16, 5), GOLD, { shade: 2, outline: 2.6 });
