/*
 * Paints the red header over the top 12 units of the page, then two rings across its upper edge
 * and five days as short, thick strokes.
 */
import { INK, TEAL } from '../base/colours.ts';
import { rule } from '../base/svg.ts';
import { CREAM, RED, piece } from './felts.ts';

export const calendar =
  piece('M8 12H56V56H8Z', CREAM) +
  piece('M8 12H56V24H8Z', RED, { shade: 2 }) +
  rule('M20 6v11M44 6v11', INK, 5) +
  `<path d="M17 34h6M29 34h6M41 34h6M17 45h6M29 45h6" stroke="${TEAL}" stroke-width="6"/>`;
