/*
 * Draws a bed between two shaped boards, the head with ears and a sleeping face, the foot with two
 * paws. The boards are flat outlines whose y runs upwards as negative numbers from a base at 0,
 * and their `art` uses the same units, so a changed outline needs its face or paws moved too.
 * Frame and bedding come between the boards in the string, because SVG paints later pieces over
 * earlier ones.
 */
import { light, line } from '../../base/colours.ts';
import { ellipse } from '../../base/svg.ts';
import type { Furnishing } from '../furnishing.ts';
import { gable } from '../joinery/boards.ts';
import { block, shadow } from '../joinery/boxes.ts';
import { mark, piece, rod, seam, stroke } from '../joinery/felt.ts';
import { each } from '../joinery/flat.ts';
import { front } from '../joinery/space.ts';
import { bedding } from './parts.ts';

/** A cat that holds its paws around the sleeper. */
export const catBed: Furnishing = {
  cells: [5, 3],
  // Both boards are 114 units wide with their middle at 57. The paws start at 16 and 72 and are 26
  // wide, so they end 15 short of the middle and begin 15 past it. The last roll is painted twice:
  // its tip in `second` repeats the final stretch from 104 to 120, and must follow the roll in
  // `main` to be seen.
  draw: ({ main, second, thread }) =>
    shadow(0.02, 0.02, 4.96, 2.96) +
    gable(
      0.3,
      2.92,
      0.05,
      'M0 0V-84Q0 -104 8 -132Q11 -140 18 -134L38 -116Q57 -120 76 -116L96 -134Q103 -140 106 -132Q114 -104 114 -84V0Z',
      0.26,
      main,
      {
        art:
          piece('M10 -108L14 -126L28 -113Z', second, { shade: 0, outline: 1 }) +
          piece('M104 -108L100 -126L86 -113Z', second, { shade: 0, outline: 1 }) +
          piece(ellipse(57, -80, 22, 13), light(main, 0.6), { shade: 2, outline: 0 }) +
          stroke(
            'M26 -94q7 7 14 0M74 -94q7 7 14 0M48 -78q5 5 9 0q4 5 9 0M30 -80L12 -84M30 -75L13 -73M84 -80L102 -84M84 -75L101 -73',
            mark(main),
            2.2,
          ) +
          piece('M52 -87H62L57 -81Z', thread, { shade: 0, outline: 1.2 }) +
          stroke('M50 -111v8M57 -112v11M64 -111v8', mark(main), 2.4),
      },
    ) +
    block(0.3, 0.1, 4.5, 2.8, 0.12, 0.74, main, { radius: 12, thread: false }) +
    bedding(
      0.34,
      0.16,
      4.3,
      2.68,
      0.72,
      { main: second, second: thread, thread: main },
      { weave: 'dots', second: light(second, 0.45) },
    ) +
    gable(4.95, 2.92, 0.04, 'M0 0V-38Q0 -54 18 -54H96Q114 -54 114 -38V0Z', 0.24, main, {
      art:
        seam('M6 -6V-36Q6 -48 18 -48H96Q108 -48 108 -36V-6', light(main, 0.65)) +
        each(
          [16, 72],
          (x) =>
            piece(
              `M${x} -30V-52Q${x} -64 ${x + 13} -64T${x + 26} -52V-30Q${x + 24} -20 ${x + 13} -20T${x} -30Z`,
              light(main, 0.35),
              { shade: 4, outline: 1.8 },
            ) + stroke(`M${x + 9} -30v7M${x + 17} -30v7`, line(main), 1.8),
        ),
    }) +
    front(0.7, 2.96, 0.35, rod('M0 0Q40 10 74 0T120 -16', main, 9) + rod('M104 -10L120 -16', second, 9)),
};
