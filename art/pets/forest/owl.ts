/*
 * Draws an owl on the `bird` body, with ear tufts, two stitched eye discs and rows of small
 * feather marks on the chest. Only the baby goes without a bow.
 */
import { PetAge } from '../../../contract/codes/pets.ts';
import { GOLD, LEAF } from '../../base/colours.ts';
import { felt, stitch } from '../../base/felt.ts';
import { ellipse, rule } from '../../base/svg.ts';
import type { Kind } from '../kind.ts';
import { bird } from '../parts/bird.ts';
import { bow } from '../parts/neckwear.ts';

/** Hazel. */
export const owl: Kind = {
  id: 23,
  voice: 'chicken',
  draw(age) {
    const colour = '#A8754A';
    const ear =
      felt('M-52 -212C-66 -240 -62 -262 -54 -268C-34 -258 -14 -248 0 -238Z', colour, { shade: 5 }) +
      felt('M90 -212C104 -240 100 -262 92 -268C72 -258 52 -248 38 -238Z', colour, { shade: 5 });
    // The stitches run 7 inside the disc's edge. With centres at -10 and 76 and a half width of
    // 38, the two discs stay 10 apart.
    const disc = (x: number) =>
      felt(ellipse(x, -178, 38, 40), '#F7E3C0', { shade: 5 }) + stitch(ellipse(x, -178, 31, 33), '#C98F56', 2.6, '6 6');
    // The discs follow the ears in `under`, so they win wherever the two meet.
    return bird(age, {
      colour,
      belly: '#F7E3C0',
      wing: '#8A5A3A',
      top: 270,
      eyeSize: 17,
      iris: '#E0A030',
      rim: GOLD,
      feet: '#E0A030',
      cheeks: false,
      under: ear + disc(-10) + disc(76),
      coat: rule(
        'M6 -104q7 9 14 0M32 -104q7 9 14 0M-4 -82q7 9 14 0M20 -82q7 9 14 0M46 -82q7 9 14 0M6 -60q7 9 14 0M32 -60q7 9 14 0M14 -38q7 9 14 0',
        '#C98F56',
        4.4,
      ),
      wear: age === PetAge.BABY ? '' : bow(LEAF),
    });
  },
};
