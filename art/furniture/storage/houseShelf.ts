/*
 * Draws a shelf shaped like a house: a block with compartments in its front, a gable above, and a
 * roof slope with stitched rows of tiles. The roof parts share one helper that turns a place on
 * the slope into a point on the picture, and the front trim is painted last to cover where gable
 * and slope meet.
 */
import { dark, light, line } from '../../base/colours.ts';
import { ellipse } from '../../base/svg.ts';
import type { Furnishing } from '../furnishing.ts';
import { block, shadow } from '../joinery/boxes.ts';
import { piece, seam, stroke } from '../joinery/felt.ts';
import { each } from '../joinery/flat.ts';
import { niche, rounded } from '../joinery/fronts.ts';
import { closed, front, spot } from '../joinery/space.ts';
import { plush } from '../joinery/toys.ts';
import { books, wool } from './parts.ts';

/** A shelf like a small house with a stitched roof; somebody sleeps on the ground floor. */
export const houseShelf: Furnishing = {
  cells: [2, 1],
  draw: ({ main, second, thread }) => {
    const cloth = [second, thread, '#3F78B0'];
    // Rows start at 6, 50 and 94 and are 38 high, which leaves 6 between them. In the lowest one
    // the blanket comes after the sleeper, so only the upper part looks out.
    const rooms =
      niche(7, 6, 64, 38, main, books(22, 41, 3, cloth) + plush(60, 21, 0.48, '#E98A5B', 'cat', true)) +
      niche(7, 50, 30, 38, main, wool(24, 76, 9, thread)) +
      niche(41, 50, 30, 38, main, books(49, 86, 2, cloth, 1)) +
      niche(
        7,
        94,
        64,
        38,
        main,
        piece(rounded(13, 114, 56, 15, 7), thread, { shade: 2, outline: 1.4 }) +
          plush(27, 113, 0.55, '#B9AEC6') +
          piece(
            rounded(36, 112, 33, 17, 6),
            { main: second, weave: 'gingham', second: main },
            { shade: 2, outline: 1.4 },
          ),
      );
    // u runs from the ridge, 0, to the eaves, 1; v from back to front. At u 1 the height is 4.25 -
    // 1.15 = 3.1, just where the body ends.
    const slope = (u: number, v: number) => spot(1 + u, v, 4.25 - u * 1.15);
    const tiles = each([0.28, 0.56, 0.84], (u) => {
      const [x, y] = slope(u, 1);
      const n = 6;
      // The curve is relative, so six repeats add up to a shift of 39.6 and -19.8 from the front
      // edge.
      return seam(`M${x} ${y}` + 'q5.3 2 6.6 -3.3'.repeat(n), light(second, 0.65));
    });
    return (
      shadow(0, 0, 2, 1) +
      block(0.03, 0.1, 1.94, 0.86, 0.02, 3.1, main, { radius: 4, thread: false, front: rooms }) +
      front(
        0.03,
        0.96,
        3.1,
        piece('M0 2V-2L39 -49L78 -2V2Z', main, { shade: 3 }) +
          piece(ellipse(39, -19, 10), '#FFE9A8', { shade: 1, outline: 1.6 }) +
          stroke('M39 -29v20M29 -19h20', line(main), 1.6),
      ) +
      piece(closed([slope(0, 0), slope(1, 0), slope(1, 1), slope(0, 1)]), dark(second, 0.12), { shade: 3 }) +
      tiles +
      front(0, 1, 4.25, piece('M40 -4L-2 46L4 54L40 11L76 54L82 46Z', second, { shade: 2, outline: 1.8 }))
    );
  },
};
