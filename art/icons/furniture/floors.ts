/*
 * Draws the dark edge first and the boarded top over it. Both pass through 3, 31 and 32, 48 and
 * 61, 31, so the edge shows as a band 7 to 8 units deep.
 */
import { dark, DAWN } from '../../base/colours.ts';
import { rule } from '../../base/svg.ts';
import { piece, seam, WOOD } from '../felts.ts';

export const floors =
  piece('M3 31L32 48L61 31V38L32 56L3 38Z', dark(WOOD, 0.28), { shade: 0 }) +
  piece('M32 13L61 31L32 48L3 31Z', WOOD, {
    shade: 0,
    inside:
      rule('M18 22L47 40M46 22L40 25.5M25 33L20 36M11 26L40 44', dark(WOOD, 0.32)) +
      `<g opacity=".6">${rule('M32 13L61 31', DAWN, 5)}</g>`,
  }) +
  seam('M14 28L32 17L50 28', 2);
