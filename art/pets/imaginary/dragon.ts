/*
 * Describes a dragon as options for the shared sitting pose, which receives the age and the extra
 * pieces. Wing, horns, spikes, belly lines and spots are made here and passed in by the layer they
 * belong to. Age changes the wing's scale, the stated height and whether there are horns.
 */
import { PetAge } from '../../../contract/codes/pets.ts';
import { felt } from '../../base/felt.ts';
import { at, rule } from '../../base/svg.ts';
import type { Kind } from '../kind.ts';
import { byAge } from '../parts/growth.ts';
import { onBothSides, spots } from '../parts/pieces.ts';
import { sitting } from '../parts/sitting.ts';
import { wing } from './wing.ts';

/** Ember. */
export const dragon: Kind = {
  id: 21,
  voice: 'dog',
  draw(age) {
    const colour = '#5FB08A';
    const yellow = '#F7C65A';
    // Scales the wing alone; the pose gets the age itself.
    const size = byAge(age, 0.62, 0.85, 1);
    // The shape stands close above its origin, so turning or scaling it leaves its foot in place.
    // At scale 0.9 and y -242, the tip 28 units up lands on -267.2.
    const spike = (x: number, y: number, turn: number, scale: number) =>
      at(x, y, scale, felt('M-14 6C-12 -12 -4 -24 4 -28C10 -18 14 -6 14 6Z', yellow, { shade: 3 }), turn);
    // Drawn for one side; onBothSides makes the pair, which a baby goes without.
    const horn = felt('M-34 -228C-52 -244 -50 -266 -38 -276C-32 -260 -20 -248 -6 -240Z', '#FFF0CE', { shade: 4 });
    // The adult's top of 278 leaves room for horn tips at -276.
    return sitting(age, {
      colour,
      belly: '#FBE7A0',
      ears: 'none',
      muzzle: 'broad',
      iris: '#E0A030',
      tail: 'spade',
      tip: yellow,
      paw: '#4A9474',
      top: byAge(age, 273, 280, 278),
      tall: 415,
      back: at(
        -44,
        -96,
        size,
        wing(
          'M0 0C-30 -80 -76 -92 -104 -84C-92 -64 -104 -48 -118 -44C-98 -30 -96 -12 -102 4C-72 -4 -40 14 0 24Z',
          '#E4713A',
          'M-8 -2C-36 -60 -66 -74 -88 -74M-10 6C-44 -20 -72 -34 -98 -40M-10 14C-44 0 -66 -4 -86 -2',
        ),
      ),
      behind: age === PetAge.BABY ? '' : onBothSides(horn),
      over: spike(18, -242, 0, 0.9) + spike(-4, -238, -14, 0.7) + spike(40, -238, 14, 0.7),
      coat: rule('M-4 -96H44M-10 -76H48M-12 -56H46', '#E0B860', 3.4),
      mask: spots('#4A9474', [-56, -200, 9], [-44, -216, 6], [-60, -180, 6]),
    });
  },
};
