/*
 * Draws an upright sledge used as a shelf. It is painted in layers: the posts at the back, then
 * each board followed by what stands on it, then the front posts, and over everything two strings
 * of lights.
 */
import { line } from '../../base/colours.ts';
import { ellipse } from '../../base/svg.ts';
import type { Furnishing } from '../furnishing.ts';
import { plank, shadow } from '../joinery/boxes.ts';
import { CREAM, GOLD, GREEN, piece, rod, stroke, WOOD } from '../joinery/felt.ts';
import { each, inTurn } from '../joinery/flat.ts';
import { rounded } from '../joinery/fronts.ts';
import { stand } from '../joinery/space.ts';

/** Winter: an upright sledge with mittens, a lantern and a string of lights. */
export const sledgeShelf: Furnishing = {
  cells: [2, 1],
  draw: ({ main, second, thread }) => {
    const post = (x: number, y: number) => stand(x, y, 0, rod('M0 -3V-166C0 -186 -16 -188 -18 -176', main, 5));
    // A board is 0.16 thick, so the one at 0.5 ends at 0.66 and the mittens stand at 0.68. Objects
    // have their own heights and do not follow a board that is moved.
    const board = (z: number) => plank(0.14, 0.1, 1.7, 0.8, z, z + 0.16, WOOD);
    const mitten =
      piece('M-9 0V-20Q-8 -32 0 -32Q8 -32 8 -20Q17 -26 17 -16L8 -6V0Z', second, { shade: 2 }) +
      piece(rounded(-11, -5, 21, 8, 3), CREAM, { shade: 1 });
    const lantern =
      piece(rounded(-11, -32, 22, 30, 3), '#FFE9A8', { shade: 2 }) +
      piece('M0 -10C-6 -14 -2 -20 0 -25C2 -20 6 -14 0 -10Z', '#E98A5B', { shade: 0, outline: 0 }) +
      piece(rounded(-13, -5, 26, 7, 2), thread, { shade: 1 }) +
      piece('M-14 -31L0 -43L14 -31Z', thread, { shade: 2 }) +
      stroke('M-4 -44a4 5 0 1 1 8 0', line(thread), 2);
    const hat =
      piece('M-18 0C-18 -28 18 -28 18 0Z', { main, weave: 'zigzag', second: CREAM }, { shade: 4 }) +
      piece(rounded(-21, -5, 42, 11, 5), CREAM, { shade: 2 }) +
      piece(ellipse(0, -24, 7), CREAM, { shade: 2 });
    // The second number of each pair follows the sag of the cord at that x, and 5 more lets the
    // bulb hang below it: at x 0 the centre lies at y + 28. A changed curve needs new pairs. With
    // four bulbs and three colours, the colour goes by position.
    const lights = (y: number) =>
      stroke(`M-24 ${y}Q6 ${y + 38} 38 ${y + 31}`, GREEN, 2) +
      each(
        [
          [-15, 10],
          [0, 23],
          [16, 30],
          [30, 32],
        ],
        ([x, h], i) =>
          piece(ellipse(x, y + h + 5, 4.6, 5.6), inTurn([GOLD, '#E4573D', '#FFE9A8'], i), { shade: 1, outline: 1.4 }),
      );
    return (
      shadow(0, 0, 2, 1) +
      post(0.3, 0.14) +
      post(1.84, 0.14) +
      board(0.5) +
      stand(0.6, 0.6, 0.68, mitten) +
      stand(1.1, 0.5, 0.68, mitten) +
      board(1.7) +
      stand(1, 0.5, 1.9, lantern) +
      board(2.9) +
      stand(0.85, 0.5, 3.15, hat) +
      post(0.3, 0.9) +
      post(1.84, 0.9) +
      lights(-112) +
      lights(-58)
    );
  },
};
