/*
 * Sews a pearl on each point of a crown and a seam across its band, then shrinks the whole to fit
 * the grid.
 */
import { GOLD, POPPY } from '../base/colours.ts';
import { at, ellipse } from '../base/svg.ts';
import { piece, seam } from './felts.ts';

const pearl = (x: number, y: number) => piece(ellipse(x, y, 5.5), POPPY, { outline: 2.6, shade: 1 });

/**
 * Unscaled, the right pearl reaches x 60 + 5.5 = 65.5, past the grid. Scaled by 0.9 and moved by
 * 3.2 it ends at 62.15, and the middle stays at 32.
 */
export const crown = at(
  3.2,
  4,
  0.9,
  piece('M8 52L4 18L20 30L32 8L44 30L60 18L56 52Z', GOLD, { outline: 4 }) +
    pearl(4, 16) +
    pearl(32, 8) +
    pearl(60, 16) +
    seam('M14 44H50', 2.6),
);
