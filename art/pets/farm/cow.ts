/*
 * Draws a cow with brown patches through `sitting`. Only the adult has horns, and the other pieces
 * are the same at every age.
 */
import { PetAge } from '../../../contract/codes/pets.ts';
import { TEAL } from '../../base/colours.ts';
import { felt } from '../../base/felt.ts';
import { fill } from '../../base/svg.ts';
import type { Kind } from '../kind.ts';
import { byAge } from '../parts/growth.ts';
import { bell } from '../parts/neckwear.ts';
import { spots } from '../parts/pieces.ts';
import { sitting } from '../parts/sitting.ts';

/** Button. */
export const cow: Kind = {
  id: 3,
  voice: 'dog',
  draw(age) {
    // The two horns mirror each other about x = 18: the tips at -38 and 74 add up to 36, as do the
    // roots at -34 and 70. Move a point on one side and its partner must move too.
    const horn =
      felt('M-34 -232C-50 -244 -48 -262 -38 -268C-34 -256 -24 -248 -12 -240Z', '#F3DFB0', { shade: 4 }) +
      felt('M70 -232C86 -244 84 -262 74 -268C70 -256 60 -248 48 -240Z', '#F3DFB0', { shade: 4 });
    // `top` and `behind` change together: the horn tips reach y -268, so the adult's `top` is 268
    // instead of 256.
    return sitting(age, {
      colour: '#FFF6E6',
      belly: '#F6C0B4',
      paw: '#6B4A4A',
      ears: 'leaf',
      earColour: '#7A5248',
      tail: 'tuft',
      tip: '#7A5248',
      muzzle: 'broad',
      top: byAge(age, 256, 256, 268),
      behind: age === PetAge.ADULT ? horn : '',
      wear: bell(TEAL),
      mask:
        fill('M-90 -250H-4C14 -220 10 -170 -24 -150C-54 -146 -80 -160 -90 -170Z', '#7A5248') +
        fill('M60 -250C62 -222 84 -214 120 -216V-250Z', '#7A5248'),
      coat:
        spots('#7A5248', [-50, -92, 26, 22], [56, -108, 20, 18]) +
        fill('M4 -130C52 -120 54 -50 40 0H-8C-14 -50 -20 -110 4 -130Z', '#FFFCF2'),
      thigh: spots('#7A5248', [-40, -30, 16, 12]),
      over: felt('M6 -234C0 -250 10 -258 18 -250C26 -260 40 -252 34 -238C30 -222 14 -218 6 -234Z', '#7A5248', {
        shade: 4,
      }),
    });
  },
};
