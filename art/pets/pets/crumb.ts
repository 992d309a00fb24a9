/*
 * Puts together a sitting pet whose ears don't match, one upright and one hanging, so it brings
 * its own instead of a name from EARS. draw() sews the ears and the heart first, then hands them
 * to sitting(), which gives each its layer and fits the whole to the age.
 */
import { GOLD, TEAL } from '../../base/colours.ts';
import { felt, stitch } from '../../base/felt.ts';
import { fill, rule } from '../../base/svg.ts';
import type { Kind } from '../kind.ts';
import { scarf } from '../parts/neckwear.ts';
import { sewnOn, THREAD, wool } from '../parts/pieces.ts';
import { sitting } from '../parts/sitting.ts';

/** Crumb. */
export const crumb: Kind = {
  id: 47,
  voice: 'dog',
  draw(age) {
    const colour = '#F8DDAE';
    const brown = '#C9824A';
    // Its tip at y = -282 is the highest point, and `top` below depends on it.
    const up =
      felt('M-64 -192C-86 -232 -82 -274 -66 -282C-40 -276 -12 -254 0 -228Z', brown, { shade: 7 }) +
      fill('M-56 -206C-70 -236 -68 -256 -60 -264C-42 -256 -26 -242 -18 -228Z', '#F3B7A4');
    const down =
      felt(
        'M58 -234C82 -262 124 -250 134 -214C142 -184 140 -154 126 -142C110 -144 106 -166 102 -188C98 -208 80 -224 58 -234Z',
        { main: '#E4573D', second: '#FFF3DC', weave: 'gingham' },
        { shade: 7 },
      ) + stitch('M74 -236C96 -248 116 -236 123 -210C128 -188 128 -168 123 -154', THREAD, 2.6);
    // Lies round the right eye. As the mask it is painted before the eyes, so it can't cover them.
    const heart = sewnOn(
      'M78 -138C46 -156 34 -180 44 -200C54 -216 72 -212 78 -198C84 -212 104 -216 112 -200C122 -180 110 -156 78 -138Z',
      '#E6A267',
      '#A5652F',
    );
    // Ears of its own would count as a bare head, 246 high, so `top` is given: an adult is scaled
    // by 410 / 284 = 1.4437. The scarf needs the age because the head's group isn't scaled with
    // the body.
    return sitting(age, {
      colour,
      belly: '#FFFAEE',
      eyeSize: 15.4,
      iris: '#B0764A',
      top: 284,
      tall: 410,
      tilt: 4,
      ears: { front: up + down },
      mask: heart,
      tongue: true,
      paw: '#FFFAEE',
      back: wool('#7FC4B4', [-84, -44, 22], [-104, -58, 17], [-100, -36, 16], [-88, -68, 18], [-70, -60, 16]),
      thigh: sewnOn('M-92 -40L-50 -48L-42 -16L-92 -8Z', '#8FB8DC', '#4F7FAE'),
      over:
        felt(
          'M2 -238C-6 -256 6 -268 18 -264C16 -256 20 -252 26 -258C36 -264 48 -256 42 -238C30 -232 14 -232 2 -238Z',
          colour,
          { shade: 4 },
        ) + rule('M-27 -205Q-20 -213 -10 -213M87 -205Q80 -213 70 -213', brown, 5),
      wear: scarf(TEAL, GOLD, age),
    });
  },
};
