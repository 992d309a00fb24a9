/*
 * Describes a curly dog as settings for the shared sitting figure, with overlapping tufts of wool
 * for its coat, ears and topknot.
 */
import { PLUM } from '../../base/colours.ts';
import type { Kind } from '../kind.ts';
import { bow } from '../parts/neckwear.ts';
import { wool } from '../parts/pieces.ts';
import { sitting } from '../parts/sitting.ts';

/** Apricot. */
export const poodle: Kind = {
  id: 51,
  voice: 'dog',
  draw(age) {
    const colour = '#EBA877';
    // Both ears are the same three tufts moved sideways, not mirrored: ear(-76) centres them on x
    // = -76, -80 and -74, ear(110) on 110, 106 and 112.
    const ear = (x: number) => wool('#DD8F5C', [x, -196, 22], [x - 4, -168, 24], [x + 2, -140, 20]);
    return sitting(age, {
      colour,
      belly: '#FBE0C4',
      ears: { front: ear(-76) + ear(110) },
      top: 290,
      over: wool(colour, [-18, -240, 24], [16, -256, 31], [50, -240, 24], [16, -232, 24]),
      wear: bow(PLUM),
      back: wool(colour, [-96, -66, 20], [-82, -80, 17], [-82, -58, 16]),
      fleece: wool(
        colour,
        [-44, -34, 30],
        [-52, -66, 28],
        [-34, -98, 30],
        [4, -108, 32],
        [38, -90, 28],
        [46, -56, 26],
        [36, -26, 26],
        [0, -40, 44],
      ),
    });
  },
};
