/*
 * Draws a round wall clock shaped like a button, with four holes and two needles as hands. The SVG
 * markup is layered from rim to centre, and the hands are fixed drawings that show no real time.
 */
import { light, line } from '../../base/colours.ts';
import { at, ellipse } from '../../base/svg.ts';
import type { Furnishing } from '../furnishing.ts';
import { piece, stroke } from '../joinery/felt.ts';
import { dot, each, times } from '../joinery/flat.ts';
import { hang, raised } from '../joinery/wall.ts';

/** Two needles tell the time. */
export const buttonClock: Furnishing = {
  cells: [2, 2],
  // The rim is given at 42, 44 and raised by 5, so its face is centred on 37, 49; the dial, marks
  // and hands all use that point. Needles are a wide dark stroke under a narrower one, which
  // leaves an outline.
  draw: ({ main, second, thread }) =>
    hang(
      raised(ellipse(42, 44, 34), 5, main, { shade: 5 }) +
        piece(ellipse(37, 49, 26), light(main, 0.62), { shade: 3, outline: 1.5 }) +
        times(12, (i) => {
          // Starts at the right and goes clockwise, as y points down: i = 3 lands at 37, 79, the
          // bottom. Multiples of 3 get the larger dot in the thread colour.
          const t = (i / 12) * 2 * Math.PI;
          return dot(
            37 + 30 * Math.cos(t),
            49 + 30 * Math.sin(t),
            i % 3 ? 1.2 : 2.4,
            i % 3 ? light(main, 0.6) : thread,
          );
        }) +
        each(
          [
            [32, 44],
            [42, 44],
            [32, 54],
            [42, 54],
          ],
          ([x, y]) => dot(x, y, 3, line(main)),
        ) +
        at(37, 49, 1, stroke('M0 6L0 -18', line('#9FA8B8'), 4) + stroke('M0 6L0 -18', '#E6EAF0', 1.8), 40) +
        at(37, 49, 1, stroke('M0 6V-13', line(second), 4.6) + stroke('M0 6V-13', second, 2.4), -60) +
        dot(37, 49, 3, line(thread)) +
        dot(37, 49, 1.9, thread),
    ),
};
