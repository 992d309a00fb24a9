/*
 * Draws a doorway hung with nine strings of wool and pompons. Frame and dark opening come first,
 * then the strings one by one, and last the valance, which hides the upper ends of the strings at
 * y 46.
 */
import { type Colour, light, line } from '../../base/colours.ts';
import { ellipse, fill } from '../../base/svg.ts';
import type { Furnishing } from '../furnishing.ts';
import { piece, seam, stroke, WOOD } from '../joinery/felt.ts';
import { inTurn, times } from '../joinery/flat.ts';
import { hang, raised } from '../joinery/wall.ts';
import { arch } from './parts.ts';

/** Wool strings with pompons instead of a door: no knocking needed. */
export const woolCurtain: Furnishing = {
  cells: [3, 6],
  draw: ({ main, second, thread }) => {
    // The two short strokes are scaled by the radius, so small and large pompons keep the same
    // look.
    const ball = (x: number, y: number, colour: Colour, radius = 5.5) =>
      piece(ellipse(x, y, radius), colour, { shade: 2, outline: 1.3 }) +
      stroke(
        `M${x - radius * 0.4} ${y - radius * 0.5}l${radius * 0.5} ${radius * 0.4}M${x - radius * 0.1} ${y + radius * 0.5}l${radius * 0.5} ${-radius * 0.4}`,
        light(colour, 0.5),
        1,
      );
    return hang(
      raised(arch(8, 20, 108, 246, 34), 3, light(WOOD, 0.05)) +
        piece(arch(14, 36, 90, 232, 30), '#5A4668', {
          shade: 0,
          rim: 0,
          outline: 1.6,
          inside: fill('M10 269V226L40 210H106V269Z', '#75597A'),
        }) +
        times(9, (i) => {
          // Runs from 21 to 97, which centres the strings on 59, the middle of the opening (14 +
          // 90 / 2).
          const x = 21 + i * 9.5;
          // The middle string, i = 4, ends at 206 and the outer two at 206 + 44 = 250, so the hem
          // rises towards the middle.
          const end = 206 + Math.abs(4 - i) * 11;
          // The pompons draw from the same colours one place further on, so the first differs from
          // its string and the third matches it.
          const colour = inTurn([main, second, thread], i);
          // The first pompon's height varies from string to string and the others follow 36 apart.
          // For i = 4 they hang at 96, 132, 168 and 204, and the larger end ball at 210 is added
          // last, so it lies over the fourth.
          return (
            stroke(`M${x} 46Q${x + (i % 2 ? 2 : -2)} ${end / 2 + 20} ${x} ${end}`, line(colour), 3.4) +
            stroke(`M${x} 46Q${x + (i % 2 ? 2 : -2)} ${end / 2 + 20} ${x} ${end}`, light(colour, 0.1), 1.9) +
            times(4, (n) => ball(x, 72 + ((i * 23) % 34) + n * 36, inTurn([second, thread, main], i + n), 4.2)) +
            ball(x, end + 4, colour, 6)
          );
        }) +
        piece('M12 38Q60 16 106 38V50Q60 30 12 50Z', main, { shade: 2 }) +
        seam('M16 44Q60 24 102 44', light(main, 0.7)),
    );
  },
};
