/*
 * Draws a wall window with a pair of curtains on a rod and a planted box below. The curtain is
 * made once and placed twice, the second time mirrored. Glass and bars go in before the curtains,
 * and the rod after them, so that it hides their upper edge; box, leaves and flowers come last.
 */
import { dark, light, line } from '../../base/colours.ts';
import { at, fill, mirrored } from '../../base/svg.ts';
import type { Furnishing } from '../furnishing.ts';
import { CREAM, GREEN, piece, seam, stroke, WOOD } from '../joinery/felt.ts';
import { inTurn, LEAF, times } from '../joinery/flat.ts';
import { rounded } from '../joinery/fronts.ts';
import { glass, hang, ledge, raised } from '../joinery/wall.ts';
import { bars, flower, handle, land, SKY } from './parts.ts';

/** Curtains on a rod, flowers in the box below. */
export const curtainWindow: Furnishing = {
  cells: [3, 4],
  draw: ({ main, second, thread }) => {
    // Drawn for the left side, with x counted from the wall inwards. The mirrored copy is placed
    // at 116, so the upper corner at x 52 falls on 116 - 52 = 64 and a gap of 12 stays open
    // between the two.
    const curtain =
      piece('M14 20H52C50 60 40 84 18 94C16 110 15 122 13 134H6C8 96 12 60 14 20Z', {
        main,
        weave: 'gingham',
        second,
      }) +
      seam('M49 24C46 58 36 78 17 88', light(main, 0.7)) +
      stroke('M22 24C22 52 20 70 16 82M34 24C33 46 28 66 20 78', dark(main, 0.3), 1.3) +
      piece(rounded(8, 88, 15, 7, 3), thread, { shade: 2, outline: 1.5 });
    // Leaves turn by -34, 0 and 34 in a cycle of three while their greens alternate, so the
    // pattern repeats only after six. Flowers stand at x 22 to 97 in steps of 15, at heights that
    // alternate between 139 and 145.
    return hang(
      raised(rounded(16, 18, 92, 120, 4), 4, WOOD) +
        glass(rounded(20, 30, 76, 100, 2), SKY, at(18, 0, 1, land(80, 132))) +
        bars('M58 31V129M21 76H95', WOOD) +
        at(0, 2, 1, curtain) +
        at(116, 2, 1, mirrored(curtain)) +
        stroke('M4 18H112', line(WOOD), 7) +
        stroke('M4 18H112', light(WOOD, 0.2), 3.6) +
        handle(5, 18) +
        handle(111, 18) +
        ledge(18, 164, 94, 20, 12, WOOD, seam('M11 165H95', CREAM)) +
        fill('M16 153L24 146H106L98 153Z', dark(WOOD, 0.45)) +
        times(11, (i) => at(20 + i * 8, 151, 0.8, fill(LEAF, i % 2 ? GREEN : '#4A7A3A'), (i % 3) * 34 - 34)) +
        times(6, (i) => flower(22 + i * 15, 139 + (i % 2) * 6, inTurn([second, thread, main], i))),
    );
  },
};
