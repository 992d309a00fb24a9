/*
 * Draws a long couch with a sleeping cloud for its back, set between the base and three seat
 * cushions.
 */
import { at } from '../../base/svg.ts';
import type { Furnishing } from '../furnishing.ts';
import { cut } from '../joinery/boards.ts';
import { block, shadow } from '../joinery/boxes.ts';
import { mark, piece, seam } from '../joinery/felt.ts';
import { STAR } from '../joinery/flat.ts';
import { spot } from '../joinery/space.ts';
import { toyFace } from '../joinery/toys.ts';
import { feet } from './parts.ts';

/** A cloud that dozed off over its seat. */
export const cloudCouch: Furnishing = {
  cells: [4, 2],
  draw: ({ main, second, thread }) => {
    const puff = 'M4 0C-12 -8 -8 -42 14 -40C14 -74 52 -84 66 -62C78 -88 122 -80 120 -50C146 -54 156 -10 138 0Z';
    // The cushions follow the cloud and cover its foot, which starts at 0.72, while they reach
    // from 0.64 to 1.12. Each is 1.32 wide but starts 1.3 after the last, so neighbours overlap by
    // 0.02, and the third ends at 3.96, level with the base. The spread spot fills the first two
    // arguments of the star's placing.
    return (
      shadow(0.02, 0.02, 3.96, 1.96) +
      feet(4, 2) +
      block(0.04, 0.05, 3.92, 1.9, 0.2, 0.74, second, { radius: 15, thread: false }) +
      cut(0.25, 0.62, 0.72, puff, 0.42, main, {
        shade: 8,
        art:
          seam(
            'M8 -22C8 -34 18 -35 24 -33M22 -50C28 -72 52 -72 60 -56M76 -62C88 -76 112 -70 112 -50M124 -42C136 -40 140 -24 136 -12',
            second,
          ) + toyFace(72, -38, 13, { isAsleep: true, colour: mark(main) }),
      }) +
      block(0.04, 0.5, 1.32, 1.46, 0.64, 1.12, main, { radius: 15, thread }) +
      block(1.34, 0.5, 1.32, 1.46, 0.64, 1.12, main, { radius: 15, thread }) +
      block(2.64, 0.5, 1.32, 1.46, 0.64, 1.12, main, { radius: 15, thread }) +
      at(...spot(3.3, 1, 1.5), 1.8, piece(STAR, thread, { shade: 2, outline: 1.2 }), 14)
    );
  },
};
