/*
 * Describes a penguin as options for the shared bird drawing, with its looks changing by age. A
 * baby is grey and wears nothing, the middle age has a gold scarf, and an adult has a red scarf
 * with a knitted hat.
 */
import { PetAge } from '../../../contract/codes/pets.ts';
import { GOLD } from '../../base/colours.ts';
import { felt } from '../../base/felt.ts';
import { fill } from '../../base/svg.ts';
import type { Kind } from '../kind.ts';
import { bird } from '../parts/bird.ts';
import { byAge } from '../parts/growth.ts';
import { scarf } from '../parts/neckwear.ts';
import { wool } from '../parts/pieces.ts';

/** Pickle. */
export const penguin: Kind = {
  id: 12,
  voice: 'chicken',
  draw(age) {
    const colour = age === PetAge.BABY ? '#A9B2C4' : '#3F4A6C';
    // Built at each age but used for adults alone. The bobble comes first so that the knit covers
    // its lower part, and the brim closes the edge. The bobble ends at -283, which the adult's top
    // of 290 allows for.
    const hat =
      wool('#FFF3DC', [18, -266, 17]) +
      felt('M-42 -216C-42 -264 78 -264 80 -216Z', { main: '#E4573D', second: '#9A2F24', weave: 'knit' }, { shade: 7 }) +
      felt('M-54 -212C-56 -230 -40 -232 18 -232C76 -232 94 -230 92 -212C84 -200 -46 -200 -54 -212Z', '#FFF3DC', {
        shade: 4,
      });
    return bird(age, {
      colour,
      belly: '#FFFDF4',
      wing: colour,
      beak: '#F2A03A',
      feet: '#F2A03A',
      top: byAge(age, 246, 246, 290),
      tall: 425,
      mask: fill(
        'M20 -114C-30 -116 -50 -150 -40 -184C-32 -212 14 -216 33 -192C50 -216 96 -212 100 -184C108 -150 80 -116 20 -114Z',
        '#FFFDF4',
      ),
      coat: fill('M-6 -130C-40 -90 -30 -30 6 0H80V-130Z', '#FFFDF4'),
      over: age === PetAge.ADULT ? hat : '',
      wear: age === PetAge.BABY ? '' : scarf(age === PetAge.ADULT ? '#E4573D' : GOLD, '#FFF3DC'),
    });
  },
};
