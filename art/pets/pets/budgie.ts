/*
 * Describes a bird by its colours and extra pieces, which draw() hands to bird() together with the
 * age.
 */
import { PetAge } from '../../../contract/codes/pets.ts';
import { felt, stitch } from '../../base/felt.ts';
import { ellipse, fill, rule } from '../../base/svg.ts';
import type { Kind } from '../kind.ts';
import { bird } from '../parts/bird.ts';
import { spots } from '../parts/pieces.ts';

/** Lemon. */
export const budgie: Kind = {
  id: 25,
  voice: 'chicken',
  draw(age) {
    // Sewn at every age, though a baby's drawing leaves it out. The seam follows the felt in the
    // string so that it shows on top.
    const tail =
      felt('M-44 -50C-76 -34 -104 -12 -112 0C-88 2 -60 -8 -30 -26Z', '#3F9BA6', { shade: 6 }) +
      stitch('M-94 -6C-76 -14 -60 -24 -46 -36', '#BFE3D8', 2.6);
    // An empty string means no tail. In the mask the dark strokes come after the yellow they lie
    // on, and `over` repeats that yellow, so change both together.
    return bird(age, {
      colour: '#8CCB5E',
      belly: '#B5DE7C',
      wing: '#F4D35E',
      bill: 'hook',
      feet: '#D98A94',
      tail: age === PetAge.BABY ? '' : tail,
      top: 252,
      mask:
        fill('M-70 -250H110V-190C90 -160 70 -120 20 -112C-30 -120 -50 -160 -70 -190Z', '#F7DF6B') +
        rule('M-50 -214Q-40 -222 -34 -232M-56 -196Q-40 -208 -24 -236M92 -214Q82 -222 76 -232', '#5E7A3A', 5),
      under:
        spots('#3F78B0', [-18, -140, 8, 10], [84, -140, 8, 10]) +
        felt(ellipse(35, -174, 15, 8), '#5FA8E0', { shade: 2, outline: 2.6 }),
      cheeks: false,
      over: felt('M4 -236C-2 -254 10 -262 18 -250C24 -260 38 -256 34 -238Z', '#F7DF6B', { shade: 3 }),
    });
  },
};
