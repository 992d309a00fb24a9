/*
 * Lays eight blocks, four across and four upright, in steps of 20 px down the diagonal of an 80 px
 * tile.
 */
import { type Colour, dark, mix } from '../../base/colours.ts';
import type { Furnishing } from '../furnishing.ts';
import { stroke } from '../joinery/felt.ts';
import { rectangle, times } from '../joinery/flat.ts';
import { loop } from '../joinery/tiles.ts';
import { stain } from './parts.ts';

/** Oak in two stains, laid slantwise. */
export const herringbone: Furnishing = {
  cells: [2, 2],
  suits: [1, 2, 5, 9, 11, 13],
  draw: ({ main, second }) => {
    const wood = stain(main, 0.3);
    const other = mix(wood, stain(second, 0.5), 0.6);
    // The longer side decides which way the two grain marks run, and the frame comes last so that
    // neither fill nor grain covers it.
    const block = (x: number, y: number, width: number, height: number, colour: Colour) =>
      rectangle(x, y, width, height, colour) +
      stroke(
        width > height
          ? `M${x + 7} ${y + 7}h14M${x + 18} ${y + 13}h14`
          : `M${x + 7} ${y + 8}v14M${x + 13} ${y + 18}v14`,
        dark(colour, 0.1),
        1.1,
      ) +
      `<rect x="${x}" y="${y}" width="${width}" height="${height}" fill="none" stroke="${dark(wood, 0.24)}" stroke-width="1.2"/>`;
    // Eight blocks of 40 by 20 fill exactly 80 * 80 = 6400 square px, provided that those outside
    // come round again. At k = 0 the upright one spans x -20 to 0, wholly off the tile, and
    // belongs at 60 to 80. Changing a size or step opens gaps or overlaps.
    return loop(
      80,
      80,
      times(
        4,
        (k) =>
          block(k * 20, k * 20, 40, 20, k % 2 ? dark(wood, 0.04) : wood) +
          block(k * 20 - 20, k * 20, 20, 40, k % 2 ? dark(other, 0.12) : dark(other, 0.07)),
      ),
      -4,
      -12,
    );
  },
};
