/*
 * Draws a tree stump with toadstools at its roots and a snail on top. The bark is a pixel outline
 * round the projected centre, closed above by a disc in cells. Details are drawn about their own
 * origins and then placed.
 */
import { dark, line } from '../../base/colours.ts';
import { at, ellipse, fill } from '../../base/svg.ts';
import type { Furnishing } from '../furnishing.ts';
import { CREAM, piece, stroke } from '../joinery/felt.ts';
import { each } from '../joinery/flat.ts';
import { spot } from '../joinery/space.ts';
import { disc, roundShadow } from '../joinery/turnery.ts';

/** A snail lives here, slowly. */
export const stumpTable: Furnishing = {
  cells: [2, 2],
  suits: [0, 2, 4, 5, 6],
  // Main colours the toadstool caps, second the snail's body and thread its shell; the wood keeps
  // fixed colours in every palette.
  draw: ({ main, second, thread }) => {
    const [x, y] = spot(1, 1);
    const bark = '#A87445';
    // Drawn with its foot at the origin, so size shrinks it towards the ground and it does not
    // float. The cap covers the top of the stem, and the three spots are one path.
    const toadstool = (left: number, foot: number, size: number) =>
      at(
        left,
        foot,
        size,
        piece('M-4 0Q-3 -8 -4 -13H4Q3 -8 4 0Q0 3 -4 0Z', CREAM, { shade: 2 }) +
          piece('M-13 -11Q-12 -25 0 -25T13 -11Q0 -6 -13 -11Z', main, { shade: 4 }) +
          fill(`${ellipse(-5, -17, 2)}${ellipse(4, -19, 2.4)}${ellipse(6, -13, 1.6)}`, CREAM),
      );
    // The bark ends at y - 52, and the cut face at 1.22 lies about 55 px up (1.22 × 45), so the
    // disc must follow the bark to hide its open edge. The rings are centred at 1.02, a little off
    // the middle. In the snail the feelers come first, so the body covers their roots, then the
    // shell and its spiral.
    return (
      roundShadow(1.05, 1.02, 0.98) +
      piece(
        `M${x - 42} ${y - 52}Q${x - 40} ${y - 14} ${x - 55} ${y + 2}Q${x - 40} ${y + 12} ${x - 26} ${y + 10}Q${x - 14} ${y + 24} ${x + 2} ${y + 27}Q${x + 16} ${y + 24} ${x + 22} ${y + 12}Q${x + 42} ${y + 14} ${x + 55} ${y + 1}Q${x + 40} ${y - 14} ${x + 42} ${y - 52}Z`,
        bark,
        { shade: 8 },
      ) +
      stroke(
        `M${x - 24} ${y - 26}q4 16 -3 28M${x + 4} ${y - 22}q-2 18 2 34M${x + 25} ${y - 20}q-2 8 1 14`,
        dark(bark, 0.3),
        1.6,
      ) +
      piece(disc(1, 1, 0.78, 1.22), '#E8C08A', { shade: 4 }) +
      stroke(
        each([0.6, 0.42, 0.24, 0.08], (r) => disc(1.02, 1, r, 1.22)),
        dark('#E8C08A', 0.2),
        1.4,
      ) +
      toadstool(x - 38, y + 8, 1) +
      toadstool(x - 24, y + 16, 0.7) +
      at(
        x + 16,
        y - 56,
        1,
        stroke('M14 -10l-2 -7M17 -9l3 -6', line(second), 1.8) +
          piece('M-19 4Q-14 -2 8 -1Q9 -12 16 -12Q22 -11 20 -3Q18 5 9 5H-17Z', second, { shade: 2, outline: 1.6 }) +
          piece(ellipse(-3, -9, 10), thread, { shade: 3, outline: 1.6 }) +
          stroke('M-3 -8q4 -1 3 -4t-7 0t2 9t10 -5', dark(thread, 0.4), 1.5),
      )
    );
  },
};
