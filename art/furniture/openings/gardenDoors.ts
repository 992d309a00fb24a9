/*
 * Draws a pair of glazed doors under an arched fanlight. One function makes a door from its left
 * edge and calls another for the plants behind its glass, so both doors share their build and
 * differ only by position and by the sun.
 */
import { light } from '../../base/colours.ts';
import { at, fill } from '../../base/svg.ts';
import type { Furnishing } from '../furnishing.ts';
import { GREEN, piece, seam, stroke, WOOD } from '../joinery/felt.ts';
import { dot, each, LEAF, times } from '../joinery/flat.ts';
import { rounded } from '../joinery/fronts.ts';
import { glass, hang, raised } from '../joinery/wall.ts';
import { bars, flower, handle, SKY } from './parts.ts';

/** Two glass doors into the garden. */
export const gardenDoors: Furnishing = {
  cells: [5, 6],
  draw: ({ main, second, thread }) => {
    // Remainders spread the leaves over 60 units of width, but 17 is half of 34, so there are just
    // two heights: 236 for even i and 219 for odd.
    const leafy = (x: number) =>
      times(7, (i) =>
        at(x + ((i * 13) % 60), 236 - ((i * 17) % 34), 1.2, fill(LEAF, i % 2 ? GREEN : '#4A7A3A'), i * 50),
      ) +
      each(
        [
          [8, 206, second],
          [30, 194, thread],
          [50, 212, main],
        ],
        ([aside, y, colour]) => flower(x + aside, y, colour),
      );
    // The test x < 50 tells the two doors apart: the one at 14 gets no sun, the one at 100 has it
    // at x 126. Moving a door across 50 therefore changes its view as well.
    const door = (x: number) =>
      piece(rounded(x, 74, 84, 194, 3), main) +
      glass(
        rounded(x + 10, 86, 64, 134, 3),
        SKY,
        at(
          x,
          0,
          1,
          (x < 50 ? '' : dot(26, 110, 11, '#FFE2A0')) +
            fill('M0 240V176Q40 150 90 178V240Z', '#A3C27A') +
            fill('M0 240V204Q40 190 90 206V240Z', '#6BA55F'),
        ) + leafy(x + 12),
      ) +
      bars(`M${x + 42} 87V219M${x + 11} 130H${x + 73}M${x + 11} 175H${x + 73}`, main) +
      piece(rounded(x + 12, 230, 60, 28, 4), light(main, 0.12), { shade: 3, outline: 1.5 }) +
      seam(rounded(x + 16, 234, 52, 20, 3), light(main, 0.75));
    // Each door is 84 wide, so the left one ends at 98 and the right one starts at 100. The
    // handles at 91 and 107 lie 8 to either side of the middle of that gap, 99.
    return hang(
      raised('M10 266V74C14 -6 188 -6 192 74V266Z', 3, light(WOOD, 0.1)) +
        glass(
          'M22 66C34 12 162 12 174 66Z',
          '#FFE2B0',
          stroke('M98 66V10M98 66L44 14M98 66L152 14M98 66L20 40M98 66L176 40', WOOD, 4),
        ) +
        door(14) +
        door(100) +
        handle(91, 158) +
        handle(107, 158),
    );
  },
};
