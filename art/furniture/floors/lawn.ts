/*
 * Grows a 160 px tile of grass in layers: plain green, paler patches, tufts at random places, then
 * daisies and clover at fixed ones. The flowers are listed by hand so that they stay clear of
 * chance, while the tufts draw their places from one shared run of numbers.
 */
import { type Colour, light, mix } from '../../base/colours.ts';
import { dice } from '../../base/dice.ts';
import { at, ellipse, fill } from '../../base/svg.ts';
import type { Furnishing } from '../furnishing.ts';
import { stroke } from '../joinery/felt.ts';
import { around, dot, each, rectangle, times } from '../joinery/flat.ts';
import { calm, loop } from '../joinery/tiles.ts';

/** Daisies grow indoors, too. */
export const lawn: Furnishing = {
  cells: [4, 4],
  suits: [1, 2, 4, 5, 10],
  draw: ({ main, second, thread }) => {
    const green = mix('#A4C587', calm(main, 0.3), 0.12);
    // A fixed number starts the run, and moving or adding a call changes the place of every later
    // tuft.
    const random = dice(21);
    const somewhere = () => Math.floor(random() * 160);
    // Three blades share one foot and lean to the left by up to 5 px. A tuft at x 2 therefore
    // reaches to -3, over the edge, which is why the tufts are looped.
    const tuft = (x: number, y: number) => `M${x} ${y}l-5 -1M${x} ${y}l-4 -4M${x} ${y}l-1 -5`;
    // Six petals are set around the centre before the yellow dot covers their inner ends.
    const daisy = (petals: Colour) => around(6, fill(ellipse(0, -4, 2.2, 3.2), petals)) + dot(0, 0, 2, '#E9B44C');
    // This is a finished string, not a function: the same three leaves are reused at each place
    // and differ in position and size alone.
    const clover = each([0, 120, 240], (r) =>
      at(0, 0, 1, fill(ellipse(0, -4, 3.4, 3.8), mix(green, '#4E8F5A', 0.55)), r),
    );
    return (
      rectangle(0, 0, 160, 160, green) +
      loop(
        160,
        160,
        each(
          [
            [40, 46, 30, 20],
            [118, 116, 34, 24],
            [120, 30, 18, 14],
          ],
          ([x, y, rx, ry]) => fill(ellipse(x, y, rx, ry), light(green, 0.2), 0.7),
        ),
      ) +
      loop(
        160,
        160,
        stroke(
          times(34, () => tuft(somewhere(), somewhere())),
          mix(green, '#4E8F5A', 0.6),
          1.5,
        ),
      ) +
      loop(
        160,
        160,
        each(
          [
            [28, 30, '#FFFDF6'],
            [38, 40, '#FFFDF6'],
            [104, 84, light(second, 0.3)],
            [132, 140, '#FFFDF6'],
            [62, 120, light(thread, 0.3)],
            [140, 22, light(main, 0.35)],
          ],
          ([x, y, petals]) => at(x, y, 1, daisy(petals)),
        ) +
          at(84, 44, 1, clover) +
          at(92, 38, 0.8, clover) +
          at(20, 100, 1, clover),
      )
    );
  },
};
