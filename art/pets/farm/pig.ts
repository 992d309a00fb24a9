/*
 * Draws a pig through `sitting`, with its own folded ears and a few darker spots; age is only
 * passed on.
 */
import { BLUE } from '../../base/colours.ts';
import { felt } from '../../base/felt.ts';
import type { Kind } from '../kind.ts';
import { kerchief } from '../parts/neckwear.ts';
import { spots } from '../parts/pieces.ts';
import { sitting } from '../parts/sitting.ts';

/** Truffle. */
export const pig: Kind = {
  id: 46,
  voice: 'rodent',
  // The ears are given as `front` art, and their outlines mirror each other roughly about x = 17,
  // so -62 on one matches 96 on the other. Both spots lie on the left side.
  draw: (age) =>
    sitting(age, {
      colour: '#F4AFA8',
      belly: '#FBD0C6',
      paw: '#C9707A',
      nose: '#EE8F90',
      muzzle: 'snout',
      top: 250,
      tail: 'screw',
      wear: kerchief(BLUE),
      ears: {
        front:
          felt(
            'M-66 -196C-88 -222 -78 -252 -62 -254C-34 -252 -12 -244 -6 -230C-30 -228 -48 -212 -66 -196Z',
            '#EE979A',
            { shade: 6 },
          ) +
          felt('M98 -196C120 -222 112 -252 96 -254C68 -252 46 -244 40 -230C64 -228 80 -212 98 -196Z', '#EE979A', {
            shade: 6,
          }),
      },
      coat: spots('#EE979A', [-46, -96, 17, 14]),
      mask: spots('#EE979A', [-60, -206, 26, 22]),
    }),
};
