/*
 * Draws a drum as a table: a body, a zigzag cord round its front, a band at the foot and an
 * overhanging top. The cord is worked out in pixels, the rest in cells.
 */
import type { Furnishing } from '../furnishing.ts';
import { mark, stroke } from '../joinery/felt.ts';
import { spot } from '../joinery/space.ts';
import { band, drum, roundShadow } from '../joinery/turnery.ts';

/** Please don't. */
export const drumTable: Furnishing = {
  cells: [2, 2],
  draw: ({ main, second, thread }) => {
    const [x, y] = spot(1, 1);
    // Nine points run along the front half of an ellipse, from left (t = π) to right (t = 0), even
    // ones low and odd ones high. A unit of height is 45 px, so i = 4 lies at x, y + 23 - 9.9. The
    // low points meet the upper edge of the band at 0.22.
    let cord = '';
    for (let i = 0; i <= 8; i++) {
      const t = Math.PI * (1 - i / 8);
      const high = i % 2 ? 1.1 : 0.22;
      cord += `${i ? 'L' : 'M'}${(x + Math.cos(t) * 46).toFixed(1)} ${(y + Math.sin(t) * 23 - high * 45).toFixed(1)}`;
    }
    return (
      roundShadow(1.08, 1.02, 0.88) +
      drum(1, 1, 0.81, 0.08, 1.2, main, { thread: false }) +
      stroke(cord, mark(main), 2.4) +
      band(1, 1, 0.83, 0.04, 0.22, second) +
      drum(1, 1, 0.86, 1.12, 1.3, second, { lid: '#FFF8EA', thread })
    );
  },
};
