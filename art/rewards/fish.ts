/*
 * Draws a fish from back to front: the tail starts at 46, under a body that reaches 50, and the
 * face comes last.
 */
import { INK, line } from '../base/colours.ts';
import { ellipse, fill, rule } from '../base/svg.ts';
import { CREAM, PEACH, piece } from '../icons/felts.ts';

export const fish =
  piece('M46 32L60 18Q62 32 60 46Z', '#3F9BA6', { shade: 4 }) +
  piece('M4 33C8 14 36 10 50 32C36 54 8 52 4 33Z', PEACH, {
    inside: `<path d="M26 8V60M38 8V60" stroke="${CREAM}" stroke-width="6"/>`,
  }) +
  fill(ellipse(15, 29, 3.6), INK) +
  rule('M11 38Q14 41 18 39', line(PEACH), 2.4);
