/*
 * Draws a chest of drawers with closed drawers as a flat front on the body and one open drawer as
 * a block of its own. The top plank and three stacked boxes follow, each resting on the one
 * before.
 */
import { type Colour, dark, light } from '../../base/colours.ts';
import { fill } from '../../base/svg.ts';
import type { Furnishing } from '../furnishing.ts';
import { block, leg, plank, shadow } from '../joinery/boxes.ts';
import { piece, WOOD } from '../joinery/felt.ts';
import { button, panel } from '../joinery/fronts.ts';
import { front } from '../joinery/space.ts';

/** Every drawer from another remnant; one does not shut because of a sock. */
export const drawers: Furnishing = {
  cells: [3, 1],
  suits: [0, 2, 3, 4, 5, 7, 10, 12],
  draw: ({ main, second, thread }) => {
    // The knob takes the thread colour unless the drawer already has it, in which case it would
    // vanish, so it falls back to the main colour.
    const drawer = (x: number, y: number, width: number, colour: Colour) =>
      panel(x, y, width, 30, colour, { thread: light(colour, 0.75), radius: 6 }) +
      button(x + width / 2, y + 15, colour === thread ? main : thread);
    // Each row ends at x 109, for example 5 + 50 + 4 + 50, so widths in a row have to change
    // together.
    const face =
      drawer(5, 7, 50, light(main, 0.3)) +
      drawer(59, 7, 50, second) +
      drawer(5, 41, 104, thread) +
      drawer(5, 75, 32, second) +
      drawer(41, 75, 68, light(main, 0.3));
    // The open drawer reaches to y 0.6 + 0.36 = 0.96 while the body ends at 0.76, so it stands out
    // by 0.2. The sock hangs on that same front at 0.96, from its upper edge at 1.84.
    return (
      shadow(0, 0, 3, 1) +
      leg(0.2, 0.75, 0.4) +
      leg(2.8, 0.75, 0.4) +
      leg(2.8, 0.2, 0.4) +
      block(0.06, 0.04, 2.88, 0.72, 0.25, 2.75, main, { radius: 8, thread: false, front: face }) +
      block(0.2, 0.6, 2.6, 0.36, 1.22, 1.84, thread, {
        radius: 5,
        thread: false,
        top: fill('M5 0H99V10H5Z', dark(thread, 0.5)),
        front: panel(4, 3, 96, 22, thread, { thread: light(thread, 0.75), outline: 0 }) + button(52, 14, main),
      }) +
      front(
        0.2,
        0.96,
        1.84,
        piece(
          'M66 -8H80V14Q80 20 88 22Q94 26 88 31H76Q66 30 66 20Z',
          { main, weave: 'breton', second },
          { shade: 2, outline: 1.6 },
        ),
      ) +
      plank(0, 0, 3, 0.84, 2.7, 2.9, WOOD) +
      block(0.3, 0.15, 1, 0.5, 2.9, 3.08, second, { radius: 5 }) +
      block(0.32, 0.15, 0.96, 0.5, 3.08, 3.26, thread, { radius: 5 }) +
      block(0.34, 0.15, 0.92, 0.5, 3.26, 3.44, light(main, 0.3), { radius: 5 })
    );
  },
};
