/*
 * Draws a lion whose look changes when it becomes an adult. Younger lions get a tall tuft of hair
 * and a collar, while the adult gets a mane behind the head, a lower tuft and no collar. `sitting`
 * puts the chosen pieces together.
 */
import { PetAge } from '../../../contract/codes/pets.ts';
import { PLUM } from '../../base/colours.ts';
import { felt } from '../../base/felt.ts';
import type { Kind } from '../kind.ts';
import { byAge } from '../parts/growth.ts';
import { collar } from '../parts/neckwear.ts';
import { type Tuft, wool } from '../parts/pieces.ts';
import { sitting } from '../parts/sitting.ts';

/** Mustard. */
export const lion: Kind = {
  id: 56,
  voice: 'cat',
  draw(age) {
    const colour = '#F0B04C';
    const brown = '#B8602E';
    // Spaces 14 tufts evenly on an oval around (18, -174). Tuft 0 lies at (114, -174) and tuft 7
    // opposite it at (-78, -174). The ring leaves its middle open, so `behind` adds one large tuft
    // of 84 there.
    const mane = Array.from({ length: 14 }, (_, i): Tuft => {
      const angle = (i / 14) * 2 * Math.PI;
      return [18 + Math.cos(angle) * 96, -174 + Math.sin(angle) * 78, 27];
    });
    const tuft = felt('M-8 -236C-20 -256 -4 -268 6 -258C10 -272 30 -272 32 -258C44 -266 54 -250 42 -236Z', brown, {
      shade: 4,
    });
    return sitting(age, {
      colour,
      belly: '#FFF0CE',
      ears: 'round',
      innerEar: '#F0907A',
      tail: 'tuft',
      tip: brown,
      iris: '#A0703A',
      top: byAge(age, 272, 272, 280),
      tall: byAge(age, 410, 410, 415),
      behind: age === PetAge.ADULT ? wool(brown, ...mane, [18, -174, 84]) : '',
      over:
        age === PetAge.ADULT
          ? felt(
              'M-6 -234C-14 -250 2 -258 10 -250C18 -262 36 -256 34 -244C46 -244 46 -230 36 -228C24 -222 4 -222 -6 -234Z',
              brown,
              { shade: 4 },
            )
          : tuft,
      wear: age === PetAge.ADULT ? '' : collar(PLUM),
    });
  },
};
