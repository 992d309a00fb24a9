/*
 * Draws a bed inside an open house frame, with cloth over one end of the ridge and a row of flags
 * along the near side. The string goes from far to near: far end and far slope of the cloth, then
 * the bed, then near slope, ridge, near end and flags. The two slopes are separate pieces because
 * the bed has to come between them.
 */
import { light, line } from '../../base/colours.ts';
import type { Furnishing } from '../furnishing.ts';
import { block, shadow } from '../joinery/boxes.ts';
import { piece, rod, seam, stroke, WOOD } from '../joinery/felt.ts';
import { front, pin } from '../joinery/space.ts';
import { bedding } from './parts.ts';

/** A house in the house, with a bunting. */
export const houseBed: Furnishing = {
  cells: [5, 3],
  draw: ({ main, second, thread }) => {
    // The path goes up one side, over the ridge at y 1.5 and down the other, and is left open, so
    // no rod lies along the floor.
    const end = (x: number) =>
      `M${pin(x, 0.12)}L${pin(x, 0.12, 3.3)}L${pin(x, 1.5, 4.9)}L${pin(x, 2.88, 3.3)}L${pin(x, 2.88)}`;
    const flags = [main, thread, second, main, thread, second, main, thread].map((colour, i) => {
      const x = 0.35 + i * 0.56;
      // Hangs the flags along a sine arc that follows the string painted below: the first is at
      // about 3.10, the fourth at about 2.71, and the string's lowest point is 2.725. The 8 is the
      // number of flags, so a longer or shorter list needs another divisor and another step in
      // `x`.
      const sag = 3.2 - 0.5 * Math.sin(((i + 0.5) / 8) * Math.PI);
      return front(x, 2.92, sag, piece('M0 0H19L9.5 19Z', colour, { shade: 2, outline: 1.6 }));
    });
    // The flags are an array and need `join('')`; added to the string as they are, they would
    // bring commas into the SVG.
    return (
      shadow(0.02, 0.02, 4.96, 2.96) +
      rod(end(0.12), WOOD, 6) +
      rod(`M${pin(0.12, 0.12, 3.3)}L${pin(4.88, 0.12, 3.3)}`, WOOD, 6) +
      piece(
        `M${pin(0.2, 1.5, 4.85)}L${pin(1.7, 1.5, 4.85)}Q${pin(1.5, 0.6, 3.6)} ${pin(1.3, 0.15, 1.2)}L${pin(0.2, 0.15, 1.2)}Z`,
        { main, weave: 'dots', second: light(main, 0.5) },
        { shade: 5 },
      ) +
      block(0.14, 0.12, 4.72, 2.76, 0.06, 0.6, WOOD, { radius: 7, thread: false }) +
      bedding(0.26, 0.2, 4.5, 2.6, 0.58, { main: second, second: main, thread }, { weave: 'cross', second: main }) +
      piece(
        `M${pin(0.2, 1.5, 4.85)}L${pin(1.7, 1.5, 4.85)}Q${pin(1.2, 2.5, 3.6)} ${pin(0.6, 2.9, 1.4)}L${pin(0.2, 2.9, 1.3)}Z`,
        { main, weave: 'dots', second: light(main, 0.5) },
        { shade: 7 },
      ) +
      seam(`M${pin(1.6, 1.56, 4.7)}Q${pin(1.08, 2.5, 3.6)} ${pin(0.52, 2.9, 1.5)}`, thread) +
      rod(`M${pin(0.12, 1.5, 4.9)}L${pin(4.88, 1.5, 4.9)}M${pin(0.12, 2.88, 3.3)}L${pin(4.88, 2.88, 3.3)}`, WOOD, 6) +
      rod(end(4.88), WOOD, 6) +
      stroke(`M${pin(0.12, 2.92, 3.25)}Q${pin(2.5, 2.92, 2.2)} ${pin(4.88, 2.92, 3.25)}`, line(WOOD), 1.6) +
      flags.join('')
    );
  },
};
