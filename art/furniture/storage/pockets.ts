/*
 * Draws a wall hanging with pockets sewn onto a cloth that hangs from a rod. All of it lies flat
 * in one set of coordinates.
 */
import type { Weave } from '../../base/cloths.ts';
import { type Colour, light } from '../../base/colours.ts';
import type { Svg } from '../../base/svg.ts';
import type { Furnishing } from '../furnishing.ts';
import { CREAM, piece, rod, seam, stroke, WOOD } from '../joinery/felt.ts';
import { front } from '../joinery/space.ts';
import { plush } from '../joinery/toys.ts';
import { wool } from './parts.ts';

/** Hangs on the wall: six pockets from remnants. */
export const pockets: Furnishing = {
  cells: [2, 3],
  isOnWall: true,
  draw: ({ main, second, thread }) => {
    // The contents go in first, and the pocket is painted over their lower part. They carry their
    // own coordinates, so moving a pocket means moving what is in it.
    const pocket = (x: number, y: number, colour: Colour, what: Svg, weave?: Weave) =>
      what +
      piece(
        `M${x} ${y}H${x + 29}L${x + 28} ${y + 23}Q${x + 14} ${y + 28} ${x + 1} ${y + 23}Z`,
        { main: colour, weave, second: CREAM },
        { shade: 3, outline: 1.6 },
      ) +
      seam(`M${x + 4} ${y + 4}H${x + 25}`, light(colour, 0.7));
    // These reach down to y 44, below the edge of their pocket at 40, so the ends stay hidden.
    const pencils = rod('M14 44V30M21 44V26M28 44V32', thread, 3);
    return front(
      0,
      0,
      0,
      stroke('M8 12L40 2L72 12', '#8A5535', 2) +
        piece('M7 12H73V128L62 122L51 128L40 122L29 128L18 122L7 128Z', main, { shade: 4 }) +
        rod('M4 12H76', WOOD, 5) +
        pocket(9, 40, second, pencils) +
        pocket(42, 40, thread, plush(56, 33, 0.55, WOOD), 'dots') +
        pocket(9, 86, thread, plush(24, 80, 0.5, CREAM, 'hare'), 'gingham') +
        pocket(42, 86, second, wool(56, 82, 10, main)),
    );
  },
};
