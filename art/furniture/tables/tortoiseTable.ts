/*
 * Draws a tortoise carrying a round table top. The animal is built from pixel outlines round the
 * projected centre of the tile, and the top is a drum in cells that is painted over its back.
 */
import { line } from '../../base/colours.ts';
import { ellipse, fill } from '../../base/svg.ts';
import type { Furnishing } from '../furnishing.ts';
import { CREAM, piece, stroke, WOOD } from '../joinery/felt.ts';
import { spot } from '../joinery/space.ts';
import { drum, roundShadow } from '../joinery/turnery.ts';

/** It has carried heavier things. */
export const tortoiseTable: Furnishing = {
  cells: [2, 2],
  // Main colours the shell and second the lines on it, while skin and table top keep fixed
  // colours.
  draw: ({ main, second }) => {
    const [x, y] = spot(1, 1);
    const skin = '#8DB56E';
    // Here left is the middle of the foot, which reaches 9 px to either side above and 10 below,
    // and low is about where it touches the ground.
    const foot = (left: number, low: number) =>
      piece(
        `M${left - 9} ${low - 18}L${left - 10} ${low - 2}Q${left} ${low + 5} ${left + 10} ${low - 2}L${left + 9} ${low - 18}Z`,
        skin,
        {
          shade: 4,
        },
      );
    // The feet come before the shell so that it overlaps them, and the head after it because it
    // sticks out in front. The eyes at x - 50 and x - 38 and the mouth from x - 49 to x - 39 share
    // the middle x - 44, so shift them together. The drum starts at 1.16, about 52 px up, and
    // hides the shell's highest part at y - 58.
    return (
      roundShadow(1.02, 1.02, 0.86) +
      foot(x + 36, y - 6) +
      foot(x - 8, y + 18) +
      foot(x + 26, y + 12) +
      piece(
        `M${x - 52} ${y - 20}C${x - 50} ${y - 50} ${x - 24} ${y - 58} ${x} ${y - 58}S${x + 50} ${y - 50} ${x + 52} ${y - 26}C${x + 50} ${y + 8} ${x - 50} ${y + 8} ${x - 52} ${y - 26}Z`,
        main,
        {
          shade: 8,
          inside: stroke(
            `M${x - 46} ${y - 30}Q${x} ${y + 2} ${x + 46} ${y - 30}M${x - 24} ${y - 54}L${x - 20} ${y - 14}M${x + 22} ${y - 54}L${x + 20} ${y - 14}M${x - 20} ${y - 14}l-4 14M${x + 20} ${y - 14}l4 14`,
            second,
            3,
          ),
        },
      ) +
      piece(
        `M${x - 34} ${y - 4}C${x - 62} ${y - 8} ${x - 62} ${y - 36} ${x - 44} ${y - 36}C${x - 28} ${y - 36} ${x - 22} ${y - 18} ${x - 20} ${y - 4}Z`,
        skin,
        { shade: 4 },
      ) +
      fill(`${ellipse(x - 50, y - 24, 2.4, 3)}${ellipse(x - 38, y - 24, 2.4, 3)}`, line(skin)) +
      stroke(`M${x - 49} ${y - 16}q5 5 10 0`, line(skin), 1.6) +
      drum(1, 1, 0.9, 1.16, 1.3, WOOD, { thread: CREAM })
    );
  },
};
