/*
 * Draws a wallpaper tile 240 px wide that shows a wood in layers: ground, pale distant trunks,
 * fox, near trunks, branches, owl, and the grass with mushrooms. Small helpers return SVG strings
 * in the tile's own pixels, and the order in which they are joined gives the depth. Most colours
 * are mixed with the ground, which ties them to the chosen main colour.
 */
import { dark, light, line, mix } from '../../base/colours.ts';
import { dice } from '../../base/dice.ts';
import { at, fill } from '../../base/svg.ts';
import type { Furnishing } from '../furnishing.ts';
import { CREAM, stroke, WOOD } from '../joinery/felt.ts';
import { dot, each, LEAF, rectangle, times } from '../joinery/flat.ts';
import { calm, FOOT, hills, WALL_HEIGHT } from '../joinery/tiles.ts';

/**
 * Mixed with the ground before use, so the grass follows the palette.
 */
const GRASS = '#8DB07A';

/** A birch wood; an owl sleeps in it, a fox doesn't. */
export const birches: Furnishing = {
  cells: [6, WALL_HEIGHT],
  suits: [2, 3, 4, 5, 7, 8],
  draw: ({ main, second, thread }) => {
    const ground = calm(main, 0.5);
    const bark = light(ground, 0.8);
    const marks = dark(ground, 0.42);
    const random = dice(11);
    // A pale strip, a darker one over its right 30 per cent, and short marks growing in from
    // either edge. The trunks share one random, so adding or reordering calls changes the marks of
    // later trunks.
    const trunk = (x: number, width: number) =>
      rectangle(x, 0, width, FOOT, bark) +
      rectangle(x + width * 0.7, 0, width * 0.3, FOOT, dark(bark, 0.07)) +
      stroke(
        times(WALL_HEIGHT * 2, (i) => {
          // With numbers from 0 to 1 a mark moves at most 14 px within its 22 px step, so marks
          // stay in order: i = 3 falls between 66 and 80, and the next starts at 88.
          const y = i * 22 + random() * 14;
          return random() < 0.5 ? `M${x + 1} ${y}h${width * 0.4}` : `M${x + width - 1} ${y}h${-width * 0.35}`;
        }),
        marks,
        2.4,
      );
    // Blending bark with the ground makes these trunks fainter, so they seem further away.
    const far = (x: number, width: number) => rectangle(x, 0, width, FOOT, mix(ground, bark, 0.35));
    // A negative side mirrors the branch and a fraction shortens it sideways, leaves included. x
    // should be an edge of a trunk: 44 is 22 + 22, the right edge of the first one.
    const branch = (x: number, y: number, side: number) =>
      at(
        x,
        y,
        1,
        `<g transform="scale(${side} 1)">${stroke('M0 0Q18 -4 34 -18', marks, 2.4)}${each(
          [
            [12, -3, 20],
            [20, -7, 110],
            [26, -11, 10],
            [34, -18, 60],
          ],
          ([u, v, r], i) => at(u, v, 0.62, fill(LEAF, mix(ground, i % 2 ? second : thread, 0.6)), r),
        )}</g>`,
      );
    const owl =
      fill('M-14 -14L-9 -11H9L14 -14C17 2 14 18 0 18C-14 18 -17 2 -14 -14Z', mix(ground, WOOD, 0.75)) +
      dot(-5.5, -2, 5, CREAM) +
      dot(5.5, -2, 5, CREAM) +
      stroke('M-8.5 -2q3 3 6 0M2.5 -2q3 3 6 0M-5 9q2 2 4 0q2 2 4 0', line(WOOD), 1.5) +
      fill('M-2 1H2L0 5Z', '#E9B44C');
    const fox =
      fill('M-17 -22L-7 -14H7L17 -22L16 -4C14 6 4 12 0 12C-4 12 -14 6 -16 -4Z', mix(ground, '#DE7A3E', 0.85)) +
      fill('M-16 -4C-8 -4 -3 2 0 12C-4 12 -14 6 -16 -4ZM16 -4C8 -4 3 2 0 12C4 12 14 6 16 -4Z', CREAM) +
      dot(-6, -3, 1.9, line('#DE7A3E')) +
      dot(6, -3, 1.9, line('#DE7A3E')) +
      dot(0, 10, 2.2, line('#DE7A3E'));
    const mushroom =
      rectangle(-3.5, -10, 7, 10, CREAM, 2) +
      fill('M-11 -8C-11 -20 11 -20 11 -8Z', mix(ground, '#D9482F', 0.75)) +
      dot(-4, -12, 1.8, CREAM) +
      dot(4, -13, 1.6, CREAM);
    // The ground must stay first, because groundOf in surfaces.ts takes the first fill colour it
    // finds. The fox spans 89 to 123 and the trunk from 84 to 99 is painted after it, so it peeps
    // out from behind. The owl follows its perch, and the mushrooms follow the grass they stand
    // in.
    return (
      rectangle(0, 0, 240, FOOT, ground) +
      far(66, 9) +
      far(112, 12) +
      far(180, 8) +
      far(226, 9) +
      at(106, FOOT - 48, 1, fox) +
      trunk(22, 22) +
      trunk(84, 15) +
      trunk(138, 25) +
      trunk(202, 14) +
      branch(44, FOOT - 150, 1) +
      branch(84, FOOT - 205, -1) +
      branch(163, FOOT - 120, 1) +
      branch(202, FOOT - 232, -0.8) +
      branch(44, FOOT - 92, 0.7) +
      stroke(`M163 ${FOOT - 160}q14 4 28 -2`, marks, 3) +
      at(177, FOOT - 180, 0.95, owl) +
      fill(hills(240, FOOT - 22, FOOT, 6, 2)[0], mix(ground, GRASS, 0.6)) +
      at(62, FOOT - 22, 1, mushroom) +
      at(76, FOOT - 16, 0.7, mushroom) +
      at(190, FOOT - 18, 0.8, mushroom)
    );
  },
};
