/*
 * Draws a squirrel holding an acorn. `sitting` makes the animal, while the ear tips and the acorn
 * with its two paws are added here as separate layers.
 */
import { cord, felt } from '../../base/felt.ts';
import { at } from '../../base/svg.ts';
import type { Kind } from '../kind.ts';
import { bodySize } from '../parts/growth.ts';
import { sitting } from '../parts/sitting.ts';

/** Acorn. */
export const squirrel: Kind = {
  id: 35,
  voice: 'rodent',
  draw(age) {
    const colour = '#C9603A';
    const cap = '#8A5A3A';
    // The acorn is moved by (2, -16) first and then scaled by `bodySize`, so the offset shrinks
    // with the body: at a size of 0.5 it would be (1, -8). The paws come last and so overlap the
    // nut and its cap. `top` is 292 because the ear tips reach y -292.
    return sitting(age, {
      colour,
      belly: '#FFF0DA',
      innerEar: '#F0B9A4',
      ears: 'point',
      head: 'chubby',
      tail: 'bushy',
      tip: '#F7C9A0',
      nose: '#5A2F34',
      over:
        felt('M-54 -262C-60 -282 -50 -292 -44 -290C-40 -282 -42 -270 -44 -262Z', colour, { shade: 3 }) +
        felt('M88 -262C94 -282 84 -292 78 -290C74 -282 76 -270 78 -262Z', colour, { shade: 3 }),
      top: 292,
      tall: 410,
      front: at(
        0,
        0,
        bodySize(age),
        at(
          2,
          -16,
          1,
          felt('M-6 -66C-8 -44 4 -32 16 -26C28 -32 40 -44 38 -66Z', '#E0A458', { shade: 5 }) +
            felt(
              'M-14 -64C-12 -84 44 -84 46 -64C40 -56 -8 -56 -14 -64Z',
              { main: cap, second: '#5A3A28', weave: 'knit' },
              { shade: 4 },
            ) +
            cord('M16 -80V-88', cap, 4, 10) +
            felt('M-22 -60C-10 -66 2 -60 2 -50C-2 -42 -16 -44 -22 -48Z', colour, { shade: 3 }) +
            felt('M54 -60C42 -66 30 -60 30 -50C34 -42 48 -44 54 -48Z', colour, { shade: 3 }),
        ),
      ),
    });
  },
};
