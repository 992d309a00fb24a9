/*
 * Draws a coat tree and what hangs on it. Each garment is drawn around its own origin, the point
 * by which it hangs, and is moved and scaled onto a branch only at the end.
 */
import { dark, INK, light } from '../../base/colours.ts';
import { at, ellipse } from '../../base/svg.ts';
import type { Furnishing } from '../furnishing.ts';
import { GOLD, piece, rod, seam, stroke } from '../joinery/felt.ts';
import { button, rounded } from '../joinery/fronts.ts';
import { stand } from '../joinery/space.ts';
import { roundShadow } from '../joinery/turnery.ts';

/** Branches for hooks, a coat hung by its collar, a bird that will not leave. */
export const coatTree: Furnishing = {
  cells: [1, 1],
  draw: ({ main, second, thread }) => {
    const bark = '#A87448';
    // Sleeves before body, so the body covers their inner edges; the collar comes last and hides
    // the neckline.
    const coat =
      piece('M-7 6C-20 10 -27 24 -29 62L-18 64L-12 26ZM7 6C20 10 27 24 29 62L18 64L12 26Z', dark(main, 0.1), {
        shade: 3,
      }) +
      piece('M-9 3Q0 9 9 3C16 8 18 22 20 88Q0 97 -20 88C-18 22 -16 8 -9 3Z', main, { shade: 5 }) +
      seam('M-16 82Q0 89 16 82M0 12V84', light(main, 0.7)) +
      button(6, 28, thread, 3.4) +
      button(6, 46, thread, 3.4) +
      button(6, 64, thread, 3.4) +
      piece('M-10 3Q0 -6 10 3Q8 14 0 12Q-8 14 -10 3Z', second, { shade: 2, outline: 1.6 });
    const scarf =
      piece('M-6 0Q1 -6 8 0L11 66H-5Z', { main: second, weave: 'breton', second: thread }, { shade: 3 }) +
      stroke('M-3 68v6M3 68v6M9 68v6', dark(second, 0.2), 2);
    const hat =
      piece('M-19 0C-19 -30 19 -30 19 0Z', thread, { shade: 4 }) +
      piece(rounded(-22, -5, 44, 11, 5), light(thread, 0.25), { shade: 2 }) +
      piece(ellipse(0, -26, 7.5), second, { shade: 2 });
    // The eye is a line only 0.01 long, which shows as a dot only with round line caps.
    const bird =
      piece('M-12 -6C-10 -18 6 -20 10 -10L20 -12L12 -2C6 4 -10 4 -12 -6Z', '#3F9BA6', { shade: 3, outline: 1.6 }) +
      piece('M-11 -9L-19 -6L-11 -4Z', GOLD, { shade: 0, outline: 1.4 }) +
      stroke('M-5 -10h.01', INK, 3);
    // The offsets follow the branch ends in the path: the scarf at 21, -150 belongs to the end at
    // 25, -152, the coat at -15, -188 to the one at -22, -190, and the hat sits on the trunk's top
    // at -222. Reshape a branch and its load must be moved too.
    return (
      roundShadow(0.5, 0.5, 0.46) +
      stand(
        0.5,
        0.5,
        0,
        rod(
          'M0 -12L-26 -3M0 -12L26 -3M0 -10V9M0 -4V-222M0 -128Q8 -148 25 -152M0 -168Q-10 -186 -22 -190M0 -186Q10 -204 23 -208',
          bark,
          6,
        ),
      ) +
      stand(
        0.5,
        0.5,
        0,
        at(21, -150, 0.9, scarf) + at(-15, -188, 0.88, coat) + at(0, -222, 1, hat) + at(20, -209, 0.85, bird),
      )
    );
  },
};
