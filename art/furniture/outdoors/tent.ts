/*
 * Draws a pyramid tent from the two walls that face the viewer. Tip and corners are first turned
 * into points on the picture, and everything else, from hem to entrance, is placed as a share of
 * the way between them. Moving the tip or a corner therefore carries the details along.
 */
import { dark, light } from '../../base/colours.ts';
import { at } from '../../base/svg.ts';
import type { Furnishing } from '../furnishing.ts';
import { shadow } from '../joinery/boxes.ts';
import { piece, rod, seam, WOOD } from '../joinery/felt.ts';
import { STAR } from '../joinery/flat.ts';
import { closed, type Point, soft, spot, track } from '../joinery/space.ts';

/** Dark enough for a torch. */
export const tent: Furnishing = {
  cells: [3, 3],
  draw: ({ main, second, thread }) => {
    const tip = spot(1.5, 1.5, 5.4);
    // The fourth ground corner is left out because the two drawn walls hide it. With these points
    // a share of 0 is the tip, 1 the ground, and a negative share runs past the tip, which makes
    // the poles stick out above it.
    const [left, middle, right] = [spot(0.15, 2.85), spot(2.85, 2.85), spot(2.85, 0.15)];
    /** A point between tip and ground. */
    const on = ([x, y]: Point, share: number): Point => [tip[0] + (x - tip[0]) * share, tip[1] + (y - tip[1]) * share];
    /** The same for the wall with the entrance, `along` from its left edge. */
    const inFront = (share: number, along: number): Point =>
      on([left[0] + (middle[0] - left[0]) * along, left[1] + (middle[1] - left[1]) * along], share);
    // The dark opening must precede the two flaps, which start from the same point, halfway along
    // and 0.42 of the way down, and cover its edges.
    return (
      shadow(0.1, 0.1, 2.8, 2.8) +
      rod(track([on(left, -0.12), tip, on(middle, -0.14)]) + track([tip, on(right, -0.12)]), WOOD, 5) +
      piece(closed([tip, left, middle]), { main, weave: 'dots', second: light(main, 0.35) }, { shade: 7 }) +
      piece(closed([tip, middle, right]), { main: dark(main, 0.2), weave: 'dots', second: main }, { shade: 7 }) +
      piece(closed([on(left, 0.94), left, middle, on(middle, 0.94)]), second, { shade: 2 }) +
      piece(closed([on(middle, 0.94), middle, right, on(right, 0.94)]), dark(second, 0.2), { shade: 2 }) +
      piece(closed([inFront(0.42, 0.5), inFront(1, 0.26), inFront(1, 0.74)]), dark(main, 0.62), { shade: 0, rim: 0 }) +
      piece(soft([inFront(0.42, 0.5), inFront(1, 0.26), inFront(0.82, 0.08)], 5), second, { shade: 3 }) +
      piece(soft([inFront(0.42, 0.5), inFront(1, 0.74), inFront(0.82, 0.94)], 5), second, { shade: 3 }) +
      seam(track([on(left, 0.9), on(middle, 0.9), on(right, 0.9)]), thread) +
      at(...inFront(0.28, 0.5), 0.9, piece(STAR, thread, { shade: 2 }))
    );
  },
};
