/*
 * Stacks three spools from the floor up, then adds a glow and a fabric shade. The palette's
 * colours become the wound yarn, and the glow is painted before the shade so that the shade lies
 * over it.
 */
import { dark, light } from '../../base/colours.ts';
import type { Furnishing } from '../furnishing.ts';
import { piece, seam, stroke, WOOD } from '../joinery/felt.ts';
import { each } from '../joinery/flat.ts';
import { stand } from '../joinery/space.ts';
import { drum, glow, roundShadow } from '../joinery/turnery.ts';

/** A shade on three used-up spools. */
export const spoolLamp: Furnishing = {
  cells: [1, 1],
  draw: ({ main, second, thread }) =>
    roundShadow(0.5, 0.5, 0.46) +
    each([thread, second, main], (wound, i) => {
      // A spool is 0.74 high, so steps of 0.76 leave a gap of 0.02. The third starts at 1.52 and
      // ends at 2.26, just under the shade at 2.3.
      const z = i * 0.76;
      // Bottom disc, yarn, top disc, in rising order. Radii shrink by 0.03 a spool: the discs go
      // 0.38, 0.35, 0.32.
      return (
        drum(0.5, 0.5, 0.38 - i * 0.03, z, z + 0.12, WOOD, { thread: false }) +
        drum(0.5, 0.5, 0.27 - i * 0.03, z + 0.12, z + 0.62, wound, {
          thread: false,
          inside: stand(
            0.5,
            0.5,
            z + 0.1,
            stroke(
              'M-20 -4Q0 8 20 -2M-20 -10Q0 2 20 -8M-20 -16Q0 -4 20 -14M-20 -22Q0 -10 20 -20',
              dark(wound, 0.25),
              1.4,
            ),
          ),
        }) +
        drum(0.5, 0.5, 0.38 - i * 0.03, z + 0.62, z + 0.74, WOOD, { thread: false })
      );
    }) +
    glow(0.5, 0.5, 2.9, 72) +
    stand(
      0.5,
      0.5,
      2.3,
      piece('M-20 -66C-24 -40 -34 -18 -42 -4Q0 18 42 -4C34 -18 24 -40 20 -66Q0 -74 -20 -66Z', {
        main,
        weave: 'upright',
        second: light(main, 0.4),
      }) + seam('M-37 -7Q0 12 37 -7', second),
    ),
};
