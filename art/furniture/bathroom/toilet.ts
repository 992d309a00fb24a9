/*
 * Stacks rounded vessels and blocks from the floor up: bowl, cistern, seat ring and padded lid,
 * then small things on the cistern's top. Heights are chosen so that a part begins where the one
 * under it ends.
 */
import { line } from '../../base/colours.ts';
import { at, ellipse, fill } from '../../base/svg.ts';
import type { Furnishing } from '../furnishing.ts';
import { block, plank, shadow } from '../joinery/boxes.ts';
import { GREEN, piece, seam, WOOD } from '../joinery/felt.ts';
import { HEART } from '../joinery/flat.ts';
import { closed, spot, stand, top } from '../joinery/space.ts';
import { vessel } from '../joinery/turnery.ts';
import { WHITE } from './parts.ts';

/** The lid wears a cover sewn with a heart. */
export const toilet: Furnishing = {
  cells: [1, 2],
  draw: ({ main, second, thread }) => {
    // Top face of the paper roll. Its radius of 11 at y -17 meets the upper corners of the side
    // piece drawn below, so they must change together. It goes over that side, and the wooden core
    // goes over it.
    const roll = piece(ellipse(0, -17, 11, 5.5), '#FFFFFF', { shade: 0, outline: 1.6 });
    // The ring spans heights 0.95 to 1.08 and the lid 1.08 to 1.22, inset by 0.02 at its base.
    // Seam and heart use 1.22 to lie on the lid. The cistern stands behind and is painted before
    // them. Its cover ends at 2.48, and the roll and plant stand at 2.5.
    return (
      shadow(0, 0.05, 1, 1.85) +
      vessel(
        [
          [0.22, 0.12, 0.56, 1.2, 0, 12],
          [0.24, 0.12, 0.52, 1.1, 0.4, 12],
          [0.14, 0.4, 0.72, 1.35, 0.95, 26],
        ],
        WHITE,
        { shade: 6 },
      ) +
      block(0.04, 0.04, 0.92, 0.5, 1, 2.35, WHITE, {
        radius: 8,
        thread: false,
        front: seam('M4 10H33', '#8FB8C8') + at(18, 30, 0.75, piece(HEART, second, { shade: 1, outline: 1.8 })),
      }) +
      plank(0, 0, 1, 0.58, 2.3, 2.48, main, { top: '' }) +
      vessel(
        [
          [0.06, 0.5, 0.88, 1.38, 0.95, 30],
          [0.06, 0.5, 0.88, 1.38, 1.08, 30],
        ],
        WHITE,
        { shade: 2 },
      ) +
      vessel(
        [
          [0.08, 0.52, 0.84, 1.32, 1.08, 28],
          [0.11, 0.55, 0.78, 1.26, 1.22, 26],
        ],
        main,
        { shade: 4 },
      ) +
      seam(
        `M${closed([spot(0.26, 0.72, 1.22), spot(0.74, 0.72, 1.22), spot(0.74, 1.62, 1.22), spot(0.26, 1.62, 1.22)]).slice(1)}`,
        thread,
      ) +
      top(0.5, 1.16, 1.22, at(0, 0, 0.85, piece(HEART, second, { shade: 1, outline: 1.6 }))) +
      stand(
        0.3,
        0.28,
        2.5,
        piece('M-11 -17V-2Q0 7 11 -2V-17Z', '#FFFFFF', { shade: 3, outlineColour: line('#8FB8C8') }) +
          roll +
          fill(ellipse(0, -17, 4, 2), WOOD),
      ) +
      stand(
        0.72,
        0.3,
        2.5,
        piece('M-6 0V-9H6V0Q0 3 -6 0Z', second, { shade: 1 }) +
          piece('M0 -8C-12 -10 -12 -20 -8 -24C-4 -20 -1 -18 0 -14C1 -18 4 -22 8 -24C12 -18 10 -10 0 -8Z', GREEN, {
            shade: 2,
            outline: 1.6,
          }),
      )
    );
  },
};
