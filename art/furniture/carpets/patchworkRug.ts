/*
 * Draws a square rug of sixteen patches in seven cloths, with seams, a star and a heart laid over
 * them.
 */
import type { Cloth } from '../../base/cloths.ts';
import { light } from '../../base/colours.ts';
import { at } from '../../base/svg.ts';
import type { Furnishing } from '../furnishing.ts';
import { CREAM, piece, seam } from '../joinery/felt.ts';
import { STAR, times } from '../joinery/flat.ts';
import { rounded } from '../joinery/fronts.ts';
import { cloth, lay, towardsUs } from './parts.ts';

/** Sixteen remnants in one frame. */
export const patchworkRug: Furnishing = {
  cells: [4, 4],
  draw: ({ main, second, thread }) => {
    const cloths: Cloth[] = [
      { main, weave: 'dots', second: light(main, 0.4) },
      { main: second },
      { main: thread, weave: 'gingham', second: light(thread, 0.6) },
      { main: light(main, 0.45), weave: 'cross', second: main },
      { main: second, weave: 'stripe', second: main },
      { main },
      { main: light(thread, 0.4), weave: 'zigzag', second: main },
    ];
    const patch = (i: number) => {
      const row = Math.floor(i / 4);
      // The cloth moves on by 3 to the right and by 13, which is 6 after the remainder by 7,
      // downwards, so patches side by side always differ. Row 0 takes 0, 3, 6, 2 and row 1 takes
      // 6, 2, 5, 1.
      const sewn = cloths[(i * 3 + row) % cloths.length]!;
      // A patch of 60 shrunk by 7/12 is 35 wide, the same as the step, so patches meet without a
      // gap. The seams at 45, 80 and 115 rely on this.
      return at(10 + (i % 4) * 35, 10 + row * 35, 7 / 12, cloth(rounded(0, 0, 60, 60, 3), sewn));
    };
    return lay(rounded(4, 4, 151, 151, 9), main, times(16, patch), {
      over:
        seam('M45 10V150M80 10V150M115 10V150M10 45H150M10 80H150M10 115H150', CREAM) +
        at(62.5, 62.5, 1.1, piece(STAR, thread, { shade: 2 }), towardsUs) +
        at(132, 97, 1, piece('M0 10C-18 -2 -10 -13 0 -5C10 -13 18 -2 0 10Z', second, { shade: 2 }), towardsUs),
    });
  },
};
