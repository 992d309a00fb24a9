/*
 * Draws a seal lying on its belly, with the shared head on a body of its own. The body is scaled
 * by age and the head is moved down at full size to meet it. Fur and belly colours change with
 * age, and an adult gains spots and a ball to balance, which adds to its height.
 */
import { PetAge } from '../../../contract/codes/pets.ts';
import { dark, line, POPPY } from '../../base/colours.ts';
import { felt } from '../../base/felt.ts';
import { at, ellipse, fill, rule } from '../../base/svg.ts';
import type { Kind } from '../kind.ts';
import { bodySize, byAge, grown } from '../parts/growth.ts';
import { head } from '../parts/head.ts';
import { collar } from '../parts/neckwear.ts';
import { spots } from '../parts/pieces.ts';

/** Wobble. */
export const seal: Kind = {
  id: 33,
  voice: 'dog',
  draw(age) {
    const colour = byAge(age, '#FFF9EE', '#C9D3DC', '#8FA3B8');
    const belly = byAge(age, '#FFFFFF', '#F4F6F4', '#E4ECF0');
    const size = bodySize(age);
    // Fins are darker than the fur by 0.08 plus the extra given: 0.06 makes the rear one 0.14, so
    // fins that overlap stay apart to the eye.
    const fin = (path: string, darker = 0) => felt(path, dark(colour, 0.08 + darker), { shade: 6 });
    // The tail fins are painted before the body and the front flippers after it.
    const body =
      fin('M-104 -30C-140 -58 -150 -78 -138 -88C-122 -88 -108 -70 -96 -50Z', 0.06) +
      fin('M-104 -26C-148 -34 -166 -24 -162 -10C-148 0 -118 -4 -94 -14Z') +
      felt('M64 0C82 -70 56 -132 6 -132C-40 -130 -50 -72 -86 -52C-116 -42 -124 -22 -110 0Z', colour, {
        shade: 11,
        inside:
          fill('M10 -130C60 -120 66 -40 54 6H-20C-24 -50 -20 -110 10 -130Z', belly) +
          (age === PetAge.ADULT
            ? spots('#74889E', [-52, -52, 9, 7], [-76, -34, 7, 5], [-38, -80, 8, 7], [-54, -26, 6, 5])
            : ''),
      }) +
      fin('M-34 -60C-66 -40 -74 -12 -56 0C-30 0 -14 -24 -12 -48Z') +
      fin('M52 -56C82 -40 90 -12 74 0C50 0 36 -22 36 -46Z', 0.04);
    // Its upper edge is at -264 - 25 = -289, hence the adult's top of 290.
    const ball = felt(ellipse(18, -264, 25), '#E4573D', {
      shade: 6,
      inside: fill('M14 -292C2 -272 4 -254 16 -236H-10V-292ZM34 -292C44 -270 42 -254 32 -236H50V-292Z', '#FFF3DC'),
    });
    // Scaling takes the neck from -116 to -116 times size, and the head is shifted by the
    // difference so that the two still meet. The same shift is taken off the height.
    return grown(
      age,
      (age === PetAge.ADULT ? 290 : 244) - 116 * (1 - size),
      at(0, 0, size, body) +
        at(
          0,
          116 * (1 - size),
          1,
          head(age, {
            colour,
            belly,
            head: 'round',
            eyeSize: 14.5,
            iris: '#6A8AA8',
            over: rule('M-6 -140l-34 4M-4 -130l-30 12M78 -140l32 4M76 -130l28 12', line(colour), 2.8),
          }) +
            (age === PetAge.ADULT ? ball : '') +
            collar(POPPY),
        ),
      430,
    );
  },
};
