/*
 * Draws a low round seat from its corded side up to the button; the palette's second colour is not
 * used.
 */
import { dark, light } from '../../base/colours.ts';
import { at, ellipse } from '../../base/svg.ts';
import type { Furnishing } from '../furnishing.ts';
import { piece, seam } from '../joinery/felt.ts';
import { stand } from '../joinery/space.ts';
import { roundShadow } from '../joinery/turnery.ts';

/**
 * Six ribs from one point. Scaled by 0.82 and lowered by 4.5, they start at y -24.2, under the
 * button, and reach x 36.9, within the top's 38.
 */
const RIBS = 'M0 -35L-45 -38M0 -35L45 -38M0 -35L-21 -15M0 -35L24 -16M0 -35L-19 -55M0 -35L19 -55';

/** A round seat of cord, held together by one button. */
export const pouf: Furnishing = {
  cells: [1, 1],
  draw: ({ main, thread }) =>
    roundShadow(0.53, 0.5, 0.62) +
    stand(
      0.5,
      0.5,
      0,
      piece(
        'M-38 -25C-43 0 -25 12 0 13C25 12 43 0 38 -25Z',
        { main, weave: 'cord', second: dark(main, 0.4) },
        { shade: 8 },
      ) +
        piece(ellipse(0, -26, 38, 17), light(main, 0.15)) +
        at(0, 4.5, 0.82, seam(RIBS, light(main, 0.55))) +
        piece(ellipse(0, -26, 4.6), thread, { shade: 1, outline: 1.6 }),
    ),
};
