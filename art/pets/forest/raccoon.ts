/*
 * Draws a raccoon through `sitting`, with its face markings built up in two coats; age is only
 * passed on.
 */
import { GOLD } from '../../base/colours.ts';
import { fill } from '../../base/svg.ts';
import type { Kind } from '../kind.ts';
import { bow } from '../parts/neckwear.ts';
import { sitting } from '../parts/sitting.ts';

/** Bramble. */
export const raccoon: Kind = {
  id: 18,
  voice: 'cat',
  // The pale shape must come first, since the dark eye patches lie almost wholly within it and
  // would vanish beneath it. The patches share one path, so they take one colour.
  draw: (age) =>
    sitting(age, {
      colour: '#8E95A6',
      belly: '#F4F1EA',
      innerEar: '#F4F1EA',
      ears: 'round',
      head: 'tufts',
      tail: 'ring',
      tip: '#4A4A60',
      paw: '#4A4A60',
      rim: '#F4F1EA',
      iris: '#8CCBC6',
      wear: bow(GOLD),
      mask:
        fill(
          'M-92 -146C-70 -210 -6 -226 14 -196L34 -182L52 -196C74 -226 116 -210 130 -146L104 -128L60 -152H6L-50 -126Z',
          '#F4F1EA',
        ) +
        fill(
          'M-80 -150C-60 -200 -10 -210 12 -186C16 -170 0 -150 -20 -146C-44 -140 -66 -138 -80 -150ZM118 -150C104 -200 72 -208 54 -186C52 -170 66 -150 82 -146C100 -140 112 -140 118 -150Z',
          '#4A4A60',
        ),
    }),
};
