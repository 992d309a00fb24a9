/*
 * Describes a shaggy white and grey dog as settings for the shared sitting figure.
 */
import { light } from '../../base/colours.ts';
import { felt } from '../../base/felt.ts';
import { fill } from '../../base/svg.ts';
import type { Kind } from '../kind.ts';
import { collar } from '../parts/neckwear.ts';
import { wool } from '../parts/pieces.ts';
import { sitting } from '../parts/sitting.ts';

/** Jumble. */
export const sheepdog: Kind = {
  id: 24,
  voice: 'dog',
  draw(age) {
    const white = '#FFF8EA';
    const grey = '#8D94A8';
    // The outline rises in a smooth arc over the head and comes back as a row of points, which
    // form the hanging hair.
    const fringe =
      'M-72 -186C-78 -222 -34 -250 17 -250C68 -250 112 -222 106 -186L90 -200L78 -182L62 -202L47 -186L31 -204L15 -186L-1 -203L-17 -183L-34 -202L-50 -184L-58 -198Z';
    // In over, the tufts follow the fringe and so lie on its upper part. The coat's jagged edge
    // lets grey run into white, and the leg is a slightly lighter grey so that it stands out from
    // it.
    return sitting(age, {
      colour: white,
      belly: white,
      ears: 'flop',
      earColour: grey,
      tail: 'puff',
      tip: grey,
      tongue: true,
      leg: light(grey, 0.08),
      paw: white,
      wear: collar('#E4573D'),
      coat: fill('M-90 -80L-62 -62L-50 -78L-34 -58L-18 -76L-4 -56V10H-90Z', grey),
      over:
        felt(fringe, white, { shade: 6 }) + wool(white, [-22, -236, 15], [2, -242, 17], [30, -243, 17], [54, -236, 14]),
    });
  },
};
