/*
 * Draws a koala with woolly ears and a leafy sprig at its mouth, all passed to `sitting` as extra
 * art.
 */
import { cord, felt, stitch } from '../../base/felt.ts';
import type { Kind } from '../kind.ts';
import { spots, wool } from '../parts/pieces.ts';
import { sitting } from '../parts/sitting.ts';

/** Gravel. */
export const koala: Kind = {
  id: 40,
  voice: 'cat',
  draw(age) {
    const colour = '#A4ABBC';
    // Everything is placed from `x`, so ear(-68) puts its side puffs at -84 and -52. The pink
    // comes last, on top of the wool.
    const ear = (x: number) =>
      wool(colour, [x, -224, 30], [x - 16, -206, 20], [x + 16, -206, 20], [x, -194, 18]) +
      spots('#F3C4C0', [x, -214, 17, 16]);
    // The leaf begins at x 80 and is painted after the stem, hiding the stem's end at 88.
    return sitting(age, {
      colour,
      belly: '#F3F1EC',
      ears: { behind: ear(-68) + ear(102) },
      noseShape: 'M20 -178C20 -196 50 -196 50 -178C52 -160 46 -148 35 -148C24 -148 18 -160 20 -178Z',
      top: 258,
      tall: 395,
      over:
        cord('M52 -137C66 -130 76 -128 88 -130', '#5B8C4A', 3, 9) +
        felt('M80 -130C94 -152 124 -154 138 -140C128 -122 100 -116 80 -130Z', '#7FB069', { shade: 4 }) +
        stitch('M90 -132Q108 -140 126 -138', '#E6F2C8', 2.4),
    });
  },
};
