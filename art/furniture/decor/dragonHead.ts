/*
 * Draws a plush dragon's head on a wooden wall plaque, as SVG markup. The layers run from the
 * plaque through spikes and ears to the head, and then to muzzle, eyes and mouth. Because the head
 * covers the lower ends of spikes and ears, they need no neat edge there.
 */
import { INK, light, line, mix } from '../../base/colours.ts';
import { at, ellipse, fill } from '../../base/svg.ts';
import type { Furnishing } from '../furnishing.ts';
import { CREAM, piece, seam, stroke, WOOD } from '../joinery/felt.ts';
import { dot, each } from '../joinery/flat.ts';
import { hang, raised } from '../joinery/wall.ts';
import { small } from './parts.ts';

/** A plush dragon that looked through the wall and stayed. */
export const dragonHead: Furnishing = {
  cells: [3, 3],
  draw: ({ main, second, thread }) => {
    // Used for the muzzle and as the base of the cheeks, so both follow the main colour.
    const belly = light(main, 0.6);
    // The plaque is centred on 62 and raised by 4, which puts its front at 58. The face is
    // mirrored around that line: eyes at 43 and 73, nostrils at 50 and 66, cheeks at 35 and 81.
    // Moving one of a pair means moving the other by the same amount. In the eyes the order is
    // white, pupil, glint, as a later dot hides what lies beneath.
    return hang(
      raised('M62 8C96 10 112 22 108 62C104 96 84 116 62 124C40 116 20 96 16 62C12 22 28 10 62 8Z', 4, WOOD, {
        shade: 5,
      }) +
        seam('M58 19C88 20 98 32 95 65C92 92 78 106 58 115C38 106 24 92 21 65C18 32 28 20 58 19Z', CREAM) +
        each(
          [
            [44, 30, -24],
            [58, 25, 0],
            [72, 30, 24],
          ],
          ([x, y, r]) => at(x, y, 1, piece('M-8 8L0 -10L8 8Z', second, small), r),
        ) +
        piece('M30 44L17 30Q12 46 26 56ZM86 44L99 30Q104 46 90 56Z', main, small) +
        piece('M58 30C82 30 92 44 90 60C94 66 96 90 58 92C20 90 22 66 26 60C24 44 34 30 58 30Z', main, { shade: 5 }) +
        piece('M58 60C80 58 92 68 88 82C84 98 70 102 58 102C46 102 32 98 28 82C24 68 36 58 58 60Z', belly, {
          shade: 4,
          outline: 1.6,
        }) +
        each(
          [43, 73],
          (x) =>
            piece(ellipse(x, 50, 8), '#FFFDF6', { shade: 1, outline: 1.5 }) +
            dot(x + 1, 51, 4.6, INK) +
            dot(x - 0.5, 49, 1.5, '#FFFDF6'),
        ) +
        dot(50, 71, 2.2, line(main)) +
        dot(66, 71, 2.2, line(main)) +
        stroke('M40 84Q58 96 76 84', line(main), 2) +
        fill('M46 87.500L50 95L54 90ZM62 90L66 95L70 87.500Z', '#FFFDF6') +
        dot(35, 76, 4, mix(belly, '#E4573D', 0.35)) +
        dot(81, 76, 4, mix(belly, '#E4573D', 0.35)) +
        seam('M58 33V44', thread),
    );
  },
};
