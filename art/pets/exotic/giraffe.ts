/*
 * Draws a giraffe by giving `sitting` a long neck, a pair of horns and brown spots sorted by body
 * part. Age goes straight through to `sitting`; no shape or colour here depends on it.
 */
import { POPPY } from '../../base/colours.ts';
import { cord, felt } from '../../base/felt.ts';
import { ellipse } from '../../base/svg.ts';
import type { Kind } from '../kind.ts';
import { bow } from '../parts/neckwear.ts';
import { spots } from '../parts/pieces.ts';
import { sitting } from '../parts/sitting.ts';

/** Dapple. */
export const giraffe: Kind = {
  id: 20,
  voice: 'dog',
  draw(age) {
    const colour = '#F6C85A';
    const brown = '#C97B36';
    // The knob, centred at y -268 with radius 10, reaches down to -258 and so covers the end of
    // the stalk at -262.
    const horn = (x: number) =>
      cord(`M${x} -236V-262`, colour, 8, 14) + felt(ellipse(x, -268, 10), brown, { shade: 3 });
    // The spots in `neckCoat` lie between y -118 and -190, apart from those for face, body and
    // thigh.
    return sitting(age, {
      colour,
      belly: '#FFF0CE',
      paw: '#8A5A3A',
      ears: 'leaf',
      innerEar: '#F3B9A0',
      tail: 'tuft',
      tip: brown,
      muzzle: 'broad',
      neck: 84,
      top: 280,
      tall: 437,
      behind: horn(-8) + horn(42),
      mask: spots(brown, [-52, -206, 16, 13], [88, -212, 14, 12], [18, -230, 15, 10]),
      coat: spots(brown, [-52, -100, 17, 15], [-30, -74, 11], [58, -96, 12, 14]),
      thigh: spots(brown, [-48, -36, 11, 9]),
      neckCoat: spots(
        brown,
        [-10, -118, 15, 13],
        [36, -126, 13, 12],
        [12, -152, 13, 11],
        [-18, -166, 12, 13],
        [42, -170, 13, 12],
        [14, -190, 12],
      ),
      wear: bow(POPPY),
    });
  },
};
