/*
 * Covers the lower 92 units of the wall with boards and fills the rest with tulips in two
 * staggered columns. The rail and the skirting are drawn after the boards, so they cover the ends
 * of the boarding.
 */
import { dark, light, mix } from '../../base/colours.ts';
import { at, fill } from '../../base/svg.ts';
import type { Furnishing } from '../furnishing.ts';
import { stroke } from '../joinery/felt.ts';
import { LEAF, rectangle, times } from '../joinery/flat.ts';
import { calm, FOOT, WALL_HEIGHT } from '../joinery/tiles.ts';
import { skirting } from './parts.ts';

/** Tulips over boards painted in the second colour. */
export const panelling: Furnishing = {
  cells: [2, WALL_HEIGHT],
  draw: ({ main, second, thread }) => {
    const ground = calm(main);
    const board = calm(second, 0.42);
    const leaf = mix(ground, '#7F9F6A', 0.55);
    const tulip =
      stroke('M0 18V0', leaf, 2) +
      at(0, 18, 0.75, fill(LEAF, leaf), 42) +
      at(0, 18, 0.75, fill(LEAF, leaf), -42) +
      fill('M-7 -13L-3 -7L0 -14L3 -7L7 -13C10 -3 6 2 0 2C-6 2 -10 -3 -7 -13Z', mix(ground, thread, 0.5));
    // Tulips climb by 30, alternating between x 20 and 60, which makes three to every two cells;
    // the 3 taken off leave room for the boards. Horizontal lines run from -2 to 82 so that their
    // ends fall outside the tile.
    return (
      rectangle(0, 0, 80, FOOT, ground) +
      times(WALL_HEIGHT * 1.5 - 3, (i) => at(i % 2 ? 60 : 20, FOOT - 122 - i * 30, 0.85, tulip)) +
      rectangle(0, FOOT - 92, 80, 92, board) +
      stroke(
        times(4, (i) => `M${i * 20 + 10} ${FOOT - 84}V${FOOT - 14}`),
        dark(board, 0.15),
        1.6,
      ) +
      stroke(
        times(4, (i) => `M${i * 20 + 12} ${FOOT - 84}V${FOOT - 14}`),
        light(board, 0.5),
        1.2,
      ) +
      rectangle(0, FOOT - 96, 80, 9, light(board, 0.35)) +
      stroke(`M-2 ${FOOT - 87}H82`, dark(board, 0.28), 1.8) +
      stroke(`M-2 ${FOOT - 96.5}H82`, dark(board, 0.2), 1.4) +
      skirting(80, FOOT, light(board, 0.2))
    );
  },
};
