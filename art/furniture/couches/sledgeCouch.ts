/*
 * Draws a couch on sledge runners as SVG markup, summed from the far side to the near one. The far
 * runner, the back posts and their boards come first, then the near runner, and the deck goes over
 * the upper ends of both. Padding, a folded blanket and a cushion follow on top.
 */
import { light } from '../../base/colours.ts';
import { at } from '../../base/svg.ts';
import type { Furnishing } from '../furnishing.ts';
import { cut } from '../joinery/boards.ts';
import { block, plank, shadow } from '../joinery/boxes.ts';
import { cushion } from '../joinery/cushions.ts';
import { GOLD, piece, rod, stroke, WOOD } from '../joinery/felt.ts';
import { each, STAR } from '../joinery/flat.ts';
import { front, pin, top } from '../joinery/space.ts';

/** Waits for snow, under a blanket. */
export const sledgeCouch: Furnishing = {
  cells: [4, 2],
  draw: ({ main, second, thread }) => {
    // Posts rise from 0.14, about the height of the runner's bar (6 units of 40 to the cell), to
    // 0.8, inside the deck that starts at 0.76. The runner takes the thread colour only if that is
    // GOLD, and a fixed tone otherwise.
    const runner = (y: number) =>
      front(
        0,
        y,
        0,
        rod('M150 -6H40C10 -6 2 -30 8 -46C14 -58 28 -50 22 -42', thread === GOLD ? thread : '#E0A94A', 5),
      ) + each([1, 2.2, 3.4], (x) => rod(`M${pin(x, y, 0.14)}L${pin(x, y, 0.8)}`, WOOD, 5));
    // The blanket is two pieces that have to meet at the front edge: the upper one starts at 0.26
    // and is 64 units deep, and 0.26 + 64 / 40 = 1.86, where the hanging part begins. Both are 38
    // wide and lie at 1.15, a hair above the padding's 1.14.
    return (
      shadow(0.3, 0.2, 3.6, 1.6) +
      runner(0.25) +
      each([1, 2.2, 3.4], (x) => rod(`M${pin(x, 0.25, 0.8)}L${pin(x, 0.12, 2.3)}`, WOOD, 5)) +
      cut(0.7, 0.28, 1.5, 'M0 0V-12H124V0Z', 0.1, WOOD) +
      cut(0.7, 0.24, 2, 'M0 0V-14Q62 -28 124 -14V0Z', 0.1, WOOD) +
      runner(1.75) +
      plank(0.6, 0.2, 3.3, 1.7, 0.76, 0.92) +
      block(0.68, 0.28, 3.15, 1.54, 0.9, 1.14, { main, weave: 'knit', second: light(main, 0.5) }, { thread }) +
      top(
        2.5,
        0.26,
        1.15,
        piece('M0 0H38V64H0Z', { main: second, weave: 'check', second: main, thread }, { outline: 1.6, shade: 0 }),
      ) +
      front(
        2.5,
        1.86,
        1.15,
        piece('M0 0H38V20H0Z', { main: second, weave: 'check', second: main, thread }, { outline: 1.6 }) +
          stroke('M3 23v5M9 23v5M15 23v5M21 23v5M27 23v5M33 23v5', second, 2),
      ) +
      cushion(1.25, 0.62, 1.6, second, { turn: -6, art: at(0, 0, 0.8, piece(STAR, thread, { shade: 0, outline: 1 })) })
    );
  },
};
