/*
 * Draws a bookcase whose four compartments are built first as flat pictures and then set into the
 * front of one block. A vase with leaves is painted last, on top of the case.
 */
import { light, line } from '../../base/colours.ts';
import { at } from '../../base/svg.ts';
import type { Furnishing } from '../furnishing.ts';
import { block, shadow } from '../joinery/boxes.ts';
import { GREEN, piece, stroke, WOOD } from '../joinery/felt.ts';
import { each } from '../joinery/flat.ts';
import { niche } from '../joinery/fronts.ts';
import { stand } from '../joinery/space.ts';
import { plush } from '../joinery/toys.ts';
import { turned } from '../joinery/turnery.ts';
import { books, wool } from './parts.ts';

/** Four shelves, on which toys have settled as well. */
export const bookcase: Furnishing = {
  cells: [3, 1],
  suits: [0, 2, 3, 5, 7, 10, 11, 12],
  draw: ({ main, second, thread }) => {
    const cloth = [main, thread, second, '#3F78B0', GREEN, '#7B4FA0'];
    // Listed from top to bottom. Compartment i starts at 7 + i * 48, so at 7, 55, 103 and 151, and
    // with a height of 43 that leaves 5 of wood between two of them. Contents stand on y 41 or so,
    // within the 43.
    const rooms = [
      books(16, 41, 8, cloth) + plush(94, 19, 0.55, WOOD, 'bear', true),
      plush(28, 21, 0.5, light(second, 0.2), 'hare', true) +
        books(46, 41, 4, cloth, 2) +
        stroke('M92 40V22', line(WOOD), 2) +
        piece('M94 36L94 12L108 32ZM90 36V18L80 34Z', thread, { shade: 2, outline: 1.4 }) +
        piece('M78 36H108Q104 42 98 42H86Q80 42 78 36Z', WOOD, { shade: 2, outline: 1.4 }),
      books(16, 41, 5, cloth, 4) + wool(72, 31, 10, main) + wool(92, 32, 9, thread),
      books(14, 41, 11, cloth, 1),
    ];
    // The widely tilted leaves come first, so the two steeper ones lie over them. Height 5 is the
    // rim of the vase.
    const plant = each([-50, 50, -18, 22], (r) =>
      stand(0.5, 0.5, 5, piece('M0 4C-9 -6 -8 -24 0 -34C8 -24 9 -6 0 4Z', GREEN, { shade: 2, outline: 1.6 }), 1, r),
    );
    return (
      shadow(0, 0, 3, 1) +
      block(0.04, 0.04, 2.92, 0.92, 0, 4.5, main, {
        radius: 7,
        front: each(rooms, (r, i) => at(0, 7 + i * 48, 1, niche(6, 0, 105, 43, main, r))),
      }) +
      turned(
        0.5,
        0.5,
        [
          [0.18, 4.5],
          [0.25, 5],
        ],
        second,
      ) +
      plant
    );
  },
};
