/*
 * Draws a sitting pet that holds a nut; the nut and both paws go to sitting() as `front`, its last
 * layer.
 */
import { felt, stitch } from '../../base/felt.ts';
import { at, fill, rule } from '../../base/svg.ts';
import type { Kind } from '../kind.ts';
import { bodySize } from '../parts/growth.ts';
import { sitting } from '../parts/sitting.ts';

/** Almond. */
export const hamster: Kind = {
  id: 17,
  voice: 'rodent',
  draw(age) {
    const nut =
      felt('M0 -84C18 -92 38 -82 38 -62C36 -44 24 -34 14 -32C2 -38 -12 -50 -12 -66C-12 -76 -8 -82 0 -84Z', '#B87333', {
        shade: 5,
      }) + stitch('M4 -74C-2 -60 6 -48 14 -42M16 -78C12 -62 16 -52 20 -44', '#F5D3A0', 2.4, '6 5');
    // sitting() doesn't shrink `front` with the body, so bodySize() does it here: a baby's nut is
    // 0.64 of an adult's. The paws follow the nut to lie over its edges. With no `top` given, the
    // height is that of `round` ears, 254.
    return sitting(age, {
      colour: '#EDAE62',
      belly: '#FFF6E4',
      innerEar: '#F3B9AE',
      ears: 'round',
      head: 'chubby',
      nose: '#C8606A',
      tall: 385,
      mask:
        fill('M-100 -160C-60 -176 -20 -170 -6 -150H76C92 -170 110 -176 140 -160V-90H-100Z', '#FFF6E4') +
        rule('M18 -246V-212', '#B87333', 13),
      front: at(
        0,
        0,
        bodySize(age),
        at(
          4,
          -14,
          1,
          nut +
            felt('M-16 -74C-4 -80 8 -74 8 -64C4 -56 -10 -56 -18 -60Z', '#EDAE62', { shade: 3 }) +
            felt('M46 -74C34 -80 22 -74 22 -64C26 -56 40 -56 48 -60Z', '#EDAE62', { shade: 3 }),
        ),
      ),
    });
  },
};
