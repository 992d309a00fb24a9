/*
 * Builds a four-by-two couch as one string of SVG markup. Main, second and thread are first
 * combined into a single flowered cloth, which the back, arms and seats share. Pieces are then
 * summed from far to near, because later SVG markup paints over earlier markup; the order of the
 * sum is therefore the depth order.
 */
import type { Cloth } from '../../base/cloths.ts';
import { dark } from '../../base/colours.ts';
import { at } from '../../base/svg.ts';
import type { Furnishing } from '../furnishing.ts';
import { block, shadow } from '../joinery/boxes.ts';
import { cushion, scalloped } from '../joinery/cushions.ts';
import { CREAM, piece, stroke } from '../joinery/felt.ts';
import { times } from '../joinery/flat.ts';
import { button } from '../joinery/fronts.ts';
import { front, type Laid, side } from '../joinery/space.ts';

/** Flowers, a frill, and room for grandmother. */
export const cottageCouch: Furnishing = {
  cells: [4, 2],
  draw: ({ main, second, thread }) => {
    const cover: Cloth = { main, weave: 'posy', second, thread };
    // Lengths are in cells, drawn at 40 units to the cell, with about one scallop per 10 units:
    // 3.84 gives 153.6 units and 15 scallops. The fold lines begin at 10, leaving the corner
    // plain. Passing front or side as lay lets one helper dress both faces.
    const frill = (lay: Laid, x: number, y: number, long: number) =>
      lay(
        x,
        y,
        0.56,
        piece(scalloped(long * 40, 24, Math.round(long * 4)), second, { shade: 3, rim: 0, outline: 1.6 }) +
          stroke(
            times(long * 4 - 1, (i) => `M${(i + 1) * 10} 4v12`),
            dark(second, 0.2),
            1.2,
          ),
      );
    // The right arm follows the cushions so that it can overlap them. The seats overlap by 0.02
    // (0.55 + 1.46 = 2.01 against 1.99), which leaves no gap between them.
    return (
      shadow(0.02, 0.02, 3.96, 1.96) +
      frill(front, 0.08, 1.9, 3.84) +
      frill(side, 3.92, 1.9, 1.84) +
      block(0.1, 0.05, 3.8, 0.62, 0.5, 2.5, cover, { radius: 22 }) +
      block(0.05, 0.45, 0.52, 1.47, 0.5, 1.72, cover, { radius: 14 }) +
      block(0.55, 0.55, 1.46, 1.36, 0.5, 1.14, cover, { radius: 10 }) +
      block(1.99, 0.55, 1.46, 1.36, 0.5, 1.14, cover, { radius: 10 }) +
      cushion(1.05, 0.8, 1.72, second, { turn: -8, art: at(0, 0, 0.8, button(0, 0, thread, 6)) }) +
      cushion(2.9, 0.8, 1.72, { main: thread, weave: 'gingham', second: CREAM }, { turn: 10 }) +
      block(3.43, 0.45, 0.52, 1.47, 0.5, 1.72, cover, { radius: 14 })
    );
  },
};
