/*
 * Draws a pony through `sitting`, adding a cream mane and forelock made here. Both carry stitched
 * strands in the same tan as the tail's tip.
 */
import { POPPY } from '../../base/colours.ts';
import { felt, stitch } from '../../base/felt.ts';
import type { Kind } from '../kind.ts';
import { kerchief } from '../parts/neckwear.ts';
import { sitting } from '../parts/sitting.ts';

/** Toffee. */
export const pony: Kind = {
  id: 7,
  voice: 'dog',
  draw(age) {
    const cream = '#FFF0D0';
    // The mane falls on the left side only, from about y -250 down to -86. It is passed as
    // `behind`, while the forelock goes in `over`, so the two frame the head from different
    // layers.
    const mane =
      felt(
        'M-20 -250C-76 -262 -108 -214 -96 -168C-108 -130 -92 -96 -66 -86C-68 -110 -50 -128 -56 -156C-50 -190 -30 -210 -8 -226Z',
        cream,
        { shade: 9 },
      ) + stitch('M-36 -238C-78 -232 -86 -190 -78 -160C-86 -134 -82 -116 -76 -106', '#D9A05A', 3, '9 7');
    return sitting(age, {
      colour: '#C77F4A',
      belly: '#F4D3AA',
      paw: '#6B4436',
      tail: 'hair',
      tailColour: cream,
      tip: '#D9A05A',
      ears: 'horse',
      muzzle: 'broad',
      behind: mane,
      wear: kerchief(POPPY, 'gingham'),
      over:
        felt(
          'M2 -250C-22 -238 -30 -214 -20 -200C-8 -206 0 -212 6 -220C6 -206 14 -196 24 -190C38 -200 48 -222 36 -244C26 -256 12 -256 2 -250Z',
          cream,
          { shade: 6 },
        ) + stitch('M8 -240C0 -228 -8 -222 -14 -212M22 -242C28 -226 26 -212 22 -204', '#D9A05A', 2.6),
    });
  },
};
