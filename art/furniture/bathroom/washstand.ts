/*
 * Arranges a mirror on two posts behind a cupboard with a bowl on it. The glass and beads are
 * prepared around the mirror's own centre and passed on as art. From there the parts are layered
 * from back to front and from the floor up.
 */
import { light } from '../../base/colours.ts';
import { ellipse, fill } from '../../base/svg.ts';
import type { Furnishing } from '../furnishing.ts';
import { cut } from '../joinery/boards.ts';
import { block, leg, plank, shadow } from '../joinery/boxes.ts';
import { CREAM, piece, rod, STEEL, stroke, WOOD } from '../joinery/felt.ts';
import { times } from '../joinery/flat.ts';
import { button, panel } from '../joinery/fronts.ts';
import { spot, stand } from '../joinery/space.ts';
import { vessel } from '../joinery/turnery.ts';
import { brushes, foam, WATER, WHITE } from './parts.ts';

/** A bowl on a cupboard, and a mirror framed in beads. */
export const washstand: Furnishing = {
  cells: [2, 1],
  draw: ({ main, second, thread }) => {
    // Centred on 0, 0 like the frame's outline, so both can be placed as one.
    const glass =
      piece(ellipse(0, 0, 27, 33), WATER, { shade: 0, outline: 1.6 }) +
      stroke('M-14 8L6 -18M-6 16L14 -9', '#FFFFFF', 4);
    // Sixteen steps of an eighth of pi make one full turn. At 34 by 40 the beads run between the
    // glass, 27 by 33, and the frame's edge, 38 by 44. Bead 4 sits at the very bottom, at 0, 40.
    const bead = times(16, (i) => {
      const t = (i * Math.PI) / 8;
      return fill(ellipse(34 * Math.cos(t), 40 * Math.sin(t), 2.2), thread);
    });
    // A post needs just the y of its upper end, since `V` keeps the x. The legs rise to 0.4 but
    // the cupboard starts at 0.25 and is painted later, hiding the overlap. Doors and knobs mirror
    // each other about 37.5. The bowl stands on the board at 2.1, and water and foam share its rim
    // height of 2.5.
    return (
      shadow(0, 0, 2, 1) +
      rod(
        `M${spot(0.35, 0.12, 2).join(' ')}V${spot(0.35, 0.12, 3.6)[1]}M${spot(1.65, 0.12, 2).join(' ')}V${spot(1.65, 0.12, 3.6)[1]}`,
        WOOD,
        5,
      ) +
      cut(1, 0.16, 3.65, ellipse(0, 0, 38, 44), 0.1, main, { art: bead + glass }) +
      leg(0.2, 0.8, 0.4) +
      leg(1.8, 0.8, 0.4) +
      leg(1.8, 0.2, 0.4) +
      block(0.06, 0.08, 1.88, 0.84, 0.25, 2, main, {
        radius: 7,
        thread: false,
        front:
          panel(5, 12, 31, 58, light(main, 0.2), { thread, radius: 8 }) +
          panel(39, 12, 31, 58, light(main, 0.2), { thread, radius: 8 }) +
          button(31, 40, second, 4.4) +
          button(44, 40, second, 4.4),
      }) +
      plank(0, 0.02, 2, 0.96, 1.95, 2.1, WOOD, { top: '' }) +
      vessel(
        [
          [0.72, 0.3, 0.6, 0.45, 2.1, 14],
          [0.5, 0.1, 1.04, 0.8, 2.5, 24],
        ],
        WHITE,
        { shade: 4 },
      ) +
      vessel([[0.58, 0.17, 0.88, 0.66, 2.5, 20]], WATER, { shade: 3, outline: 1.5 }) +
      stand(
        1.02,
        0.5,
        2.5,
        foam([
          [-8, 0, 5],
          [0, 3, 6],
          [8, 0, 4],
        ]),
      ) +
      stand(1.3, 0.12, 2.5, rod('M0 0V-14q0 -7 -9 -5', STEEL, 4)) +
      stand(1.74, 0.62, 2.1, brushes(0, 0, second, main, 0.85)) +
      stand(0.24, 0.6, 2.1, piece('M-8 0V-14H8V0Q0 4 -8 0Z', thread, { shade: 2 }) + rod('M0 -14V-21H-7', CREAM, 2.4))
    );
  },
};
