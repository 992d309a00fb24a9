/*
 * Paints a wall shelf as one flat SVG string: brackets and ledge first, then three reels of
 * thread, then a potted cactus stuck with pins. Later strings lie over earlier ones, so the order
 * of the sum decides what hides what. The main, second and thread colours recur in reels, pinheads
 * and ball, which ties the small things together.
 */
import { type Colour, light, line } from '../../base/colours.ts';
import { ellipse } from '../../base/svg.ts';
import type { Furnishing } from '../furnishing.ts';
import { GREEN, piece, stroke, WOOD } from '../joinery/felt.ts';
import { dot, each, times } from '../joinery/flat.ts';
import { rounded } from '../joinery/fronts.ts';
import { hang, ledge } from '../joinery/wall.ts';
import { small } from './parts.ts';

/** Thread for every occasion, and a cactus that used to be a pincushion. */
export const spoolShelf: Furnishing = {
  cells: [4, 2],
  draw: ({ main, second, thread }) => {
    // Here x is the middle of the reel, and its foot ends at y 66 whatever the height. One slanted
    // thread is drawn for about every 6 px: tall 26 gives round(4.33) = 4 threads, starting at y
    // 40, 46, 52 and 58. The wooden discs come last and cover both ends of the winding.
    const reel = (x: number, colour: Colour, tall = 26) =>
      piece(rounded(x - 9, 63 - tall, 18, tall, 2), colour, { shade: 3, outline: 1.5 }) +
      stroke(
        times(Math.round(tall / 6), (i) => `M${x - 7} ${66 - tall + i * 6}l14 3`),
        light(colour, 0.35),
        1.1,
      ) +
      piece(rounded(x - 12, 60, 24, 6, 2), light(WOOD, 0.2), { shade: 1, outline: 1.5 }) +
      piece(rounded(x - 12, 60 - tall, 24, 6, 2), light(WOOD, 0.2), { shade: 1, outline: 1.5 });
    // The brackets are stroked twice, 5 wide and then 2.2, which leaves 1.4 px of outline on
    // either side. Pins lean away from x 109, the middle of the cactus: the one at 100 shifts by
    // -9 * 0.6 = -5.4, the one at 109 stands upright. The pot follows the cactus so that it covers
    // its lower end.
    return hang(
      stroke('M24 60V80L40 62M124 60V80L140 62', line(WOOD), 5) +
        stroke('M24 60V80L40 62M124 60V80L140 62', WOOD, 2.2) +
        ledge(20, 58, 136, 7, 16, WOOD) +
        reel(24, main) +
        reel(50, second, 18) +
        reel(76, thread, 32) +
        stroke('M66 50Q58 66 64 78Q68 86 62 90', thread, 1.6) +
        piece('M100 62C94 40 100 30 109 30C118 30 124 40 118 62Z', GREEN, small) +
        stroke('M105 36V58M113 36V58', light(GREEN, 0.4), 1.3) +
        each(
          [
            [100, 44, main],
            [109, 31, thread],
            [118, 42, '#E4573D'],
            [112, 50, second],
          ],
          ([x, y, head]) =>
            stroke(`M${x} ${y}l${(x - 109) * 0.6} -7`, line('#9FA8B8'), 1.3) +
            dot(x + (x - 109) * 0.6, y - 7, 2.4, head),
        ) +
        piece('M97 54H121L118 66H100Z', '#E98A5B', small) +
        piece(ellipse(134, 59, 7), main, { shade: 2, outline: 1.4 }) +
        stroke('M129 56q5 3 9 -1M128 60q6 3 12 -1', light(main, 0.5), 1.1),
    );
  },
};
