/*
 * Draws a wooden rail with a pan, a mitt, a ladle and a string of onions hanging from it. Each
 * item is a string in the flat coordinates of the wall, about 120 units wide for three cells. They
 * are joined after the rail, so they lie over it, and front places the whole picture at once.
 */
import { INK } from '../../base/colours.ts';
import { ellipse } from '../../base/svg.ts';
import type { Furnishing } from '../furnishing.ts';
import { CREAM, piece, rod, seam, STEEL, stroke, WOOD } from '../joinery/felt.ts';
import { each } from '../joinery/flat.ts';
import { rounded } from '../joinery/fronts.ts';
import { front } from '../joinery/space.ts';

/** On the wall: everything a cook reaches for. */
export const potRail: Furnishing = {
  cells: [3, 2],
  isOnWall: true,
  draw: ({ main, second, thread }) => {
    // Starts at 18, inside the rail that ends at 20, so no gap shows between them.
    const hook = (x: number) => stroke(`M${x} 18v7`, INK, 2);
    // The handle runs down to 48 while the pan's top is at 46, so the pan, painted later, hides
    // the joint.
    const pan =
      hook(22) +
      rod('M22 27V48', WOOD, 4) +
      piece(ellipse(22, 62, 16), '#4A4E66', { shade: 4 }) +
      stroke(ellipse(22, 62, 11), '#7A80A0', 1.6);
    const mitt =
      piece(
        'M50 28H70V54Q74 46 78 50Q80 56 71 66Q68 74 58 74Q48 73 49 60Z',
        { main, weave: 'dots', second: CREAM },
        { shade: 3 },
      ) + piece(rounded(48, 24, 24, 9, 3), second, { shade: 1 });
    const ladle =
      hook(86) + rod('M86 26V58', STEEL, 3) + piece('M77 58H95Q95 72 86 72Q77 72 77 58Z', STEEL, { shade: 2 });
    // The cord ends at 70, behind the last onion at 71. A cream thread is swapped for a fixed
    // onion colour.
    const onions =
      stroke('M106 20V70', '#B98A4A', 3) +
      each(
        [
          [102, 36],
          [110, 43],
          [102, 52],
          [110, 60],
          [105, 71],
        ],
        ([x, y]) =>
          piece(
            `M${x} ${y - 9}Q${x + 8} ${y - 4} ${x + 7} ${y + 2}Q${x} ${y + 10} ${x - 7} ${y + 2}Q${x - 8} ${y - 4} ${x} ${y - 9}Z`,
            thread === CREAM ? '#E0A94A' : thread,
            { shade: 2, outline: 1.5 },
          ),
      );
    return front(
      0,
      0,
      0,
      piece(rounded(3, 8, 114, 12, 5), WOOD, { shade: 2 }) + seam('M9 14H111') + pan + mitt + ladle + onions,
    );
  },
};
