/*
 * Draws an octopus from cords for arms and one felt head. The arms are scaled by age, while the
 * head keeps its size and is moved down to stay joined to them. A baby wears a bow and older ones
 * a hat, which also changes the height given to grown.
 */
import { PetAge } from '../../../contract/codes/pets.ts';
import { BLUE, GOLD } from '../../base/colours.ts';
import { cord, felt } from '../../base/felt.ts';
import { at, rule } from '../../base/svg.ts';
import type { Kind } from '../kind.ts';
import { smallFace } from '../parts/faces.ts';
import { bodySize, grown } from '../parts/growth.ts';
import { spots } from '../parts/pieces.ts';

/** Radish. */
export const octopus: Kind = {
  id: 30,
  voice: 'cat',
  draw(age) {
    const colour = '#B07FC8';
    const size = bodySize(age);
    const arm = (path: string) => cord(path, colour, 26, 32);
    // Suckers in pairs, mirrored about x 1: -94 goes with 96 and -42 with 44. A moved arm needs
    // its pair moved too.
    const cups = spots(
      '#F3D3E8',
      [-94, -17, 5],
      [-78, -24, 4.4],
      [-42, -18, 5],
      [-30, -30, 4.4],
      [44, -18, 5],
      [32, -30, 4.4],
      [96, -17, 5],
      [80, -24, 4.4],
    );
    // The outer arms come first, so the inner ones overlap them, and the suckers come last or the
    // cords would cover them.
    const arms =
      arm('M-40 -100C-74 -70 -88 -50 -112 -50C-130 -50 -132 -74 -116 -76') +
      arm('M44 -100C78 -70 92 -50 116 -50C134 -50 136 -74 120 -76') +
      arm('M-36 -90C-52 -50 -66 -18 -98 -16') +
      arm('M38 -90C54 -50 68 -18 100 -16') +
      arm('M-16 -80C-16 -50 -20 -24 -40 -16') +
      arm('M18 -80C18 -50 22 -24 42 -16') +
      cups;
    const hat =
      felt('M-46 -232C-46 -276 82 -276 82 -232Z', '#FFF9EC', { shade: 6 }) +
      felt('M-54 -230C-54 -246 90 -246 90 -230C84 -220 -48 -220 -54 -230Z', BLUE, { shade: 4 }) +
      rule('M86 -232C100 -226 104 -216 112 -210M84 -228C92 -216 92 -208 96 -200', BLUE, 6);
    // Scaling moves the point at y -96 to -96 times size, and the head's shift brings its own -96
    // to the same place. With a size of 0.75 the shift is 24 and both meet at -72. The height
    // drops by the same amount.
    return grown(
      age,
      (age === PetAge.BABY ? 252 : 270) - 96 * (1 - size),
      at(0, 0, size, arms) +
        at(
          0,
          96 * (1 - size),
          1,
          felt(
            'M-66 -130C-98 -188 -58 -250 18 -250C94 -250 134 -188 102 -130C92 -92 60 -84 18 -84C-24 -84 -56 -92 -66 -130Z',
            colour,
            { shade: 12, inside: spots('#9A66B6', [-46, -206, 13, 10], [-62, -182, 8], [-26, -226, 8]) },
          ) +
            smallFace(30, -150, 1.12, age, colour, '#F3D3E8') +
            (age === PetAge.BABY
              ? felt(
                  'M-2 -244C-22 -262 -40 -250 -36 -236C-34 -224 -14 -226 -2 -236C10 -224 28 -226 30 -238C32 -252 14 -262 -2 -244Z',
                  GOLD,
                  { shade: 4 },
                )
              : hat),
        ),
      395,
    );
  },
};
