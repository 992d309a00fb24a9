/*
 * Draws a fridge with a picture and magnets on its lower door and a bowl of fruit on top. The door
 * art is built up in flat px as `picture`, `magnets` and `doors`, and the block then takes it as
 * its front. The order of joining decides what covers what, so the bowl follows the block and the
 * fruit comes last.
 */
import { dark, light } from '../../base/colours.ts';
import { at, ellipse } from '../../base/svg.ts';
import type { Furnishing } from '../furnishing.ts';
import { block, leg, shadow } from '../joinery/boxes.ts';
import { CREAM, GOLD, GREEN, piece, rod, seam, stroke } from '../joinery/felt.ts';
import { HEART } from '../joinery/flat.ts';
import { button, panel, rounded } from '../joinery/fronts.ts';
import { stand } from '../joinery/space.ts';
import { vessel } from '../joinery/turnery.ts';

/** What children draw hangs on its door. */
export const fridge: Furnishing = {
  cells: [2, 2],
  draw: ({ main, second, thread }) => {
    // The paper covers 14 to 48 across and 92 to 122 down, and the drawing has to keep within
    // that, as nothing clips it. The heart sits at 31, the middle of the upper edge.
    const picture =
      panel(14, 92, 34, 30, '#FFFFFF', { thread: false, radius: 1, outline: 1.2 }) +
      piece(ellipse(39, 100, 4), GOLD, { shade: 0, outline: 0 }) +
      stroke('M18 118Q26 106 34 114T46 110', GREEN, 2.6) +
      piece('M21 113V106L26 101L31 106V113Z', '#E4573D', { shade: 0, outline: 1 }) +
      at(31, 91, 0.55, piece(HEART, thread, { shade: 1, outline: 1.8 }));
    const magnets =
      button(56, 130, thread, 5) +
      at(
        22,
        142,
        1,
        piece(ellipse(0, 0, 6), '#E4573D', { shade: 1, outline: 1.5 }) + stroke('M0 -5q1 -5 5 -5', GREEN, 2.2),
      ) +
      at(
        42,
        152,
        1,
        piece('M0 -8L2.6 -2.6L8 -2L4 2L5 8L0 5L-5 8L-4 2L-8 -2L-2.6 -2.6Z', GOLD, { shade: 1, outline: 1.4 }),
      );
    // The front is 1.9 * 40 = 76 px wide, which leaves 4 px beside each door. The handles are 4 +
    // 2 * 2 = 8 px wide with their outline, from 58 to 66, clear of the paper.
    const doors =
      panel(4, 10, 68, 52, light(main, 0.14), { thread, radius: 12 }) +
      panel(4, 68, 68, 136, light(main, 0.14), { thread, radius: 12 }) +
      rod('M62 34V50M62 84V108', CREAM, 4) +
      picture +
      magnets;
    // All three rings of the bowl have their middle at 1, 0.95. The darker one is 0.08 cells
    // smaller on each side than the upper ring, which leaves a rim.
    return (
      shadow(0, 0, 2, 2) +
      leg(0.25, 1.65, 0.3, '#6A6F8C') +
      leg(1.75, 1.65, 0.3, '#6A6F8C') +
      leg(1.75, 0.3, 0.3, '#6A6F8C') +
      block(0.05, 0.1, 1.9, 1.7, 0.2, 5, main, {
        radius: 20,
        thread: false,
        front: doors,
        side: seam(rounded(7, 9, 54, 198, 14), thread),
      }) +
      vessel(
        [
          [0.55, 0.5, 0.9, 0.9, 5, 26],
          [0.4, 0.35, 1.2, 1.2, 5.4, 36],
        ],
        second,
      ) +
      vessel([[0.48, 0.43, 1.04, 1.04, 5.4, 32]], dark(second, 0.3), { shade: 0, outline: 1.5 }) +
      stand(
        0.95,
        0.95,
        5.4,
        piece(ellipse(-12, -7, 11), '#E4573D', { shade: 3 }) +
          piece(ellipse(13, -6, 11), '#8FB04A', { shade: 3 }) +
          piece(ellipse(1, -1, 11), GOLD, { shade: 3 }) +
          stroke('M-12 -17q1 -6 5 -7M13 -16q0 -5 3 -7', '#6B4A30', 2),
      )
    );
  },
};
