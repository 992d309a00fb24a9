/*
 * Draws a toucan on the shared `bird` body, replacing the standard bill with a large striped beak
 * of its own. The beak grows with age, while the colours and the other pieces stay the same.
 */
import { line } from '../../base/colours.ts';
import { felt } from '../../base/felt.ts';
import { at, fill, rule } from '../../base/svg.ts';
import type { Kind } from '../kind.ts';
import { bird } from '../parts/bird.ts';
import { byAge } from '../parts/growth.ts';

/** Mango. */
export const toucan: Kind = {
  id: 26,
  voice: 'chicken',
  draw(age) {
    const colour = '#4A4668';
    const size = byAge(age, 0.55, 0.8, 1);
    const tail = felt('M-50 -50C-84 -34 -108 -14 -112 -2C-90 4 -56 -6 -30 -26Z', colour, { shade: 6 });
    // The inner shift moves the beak's root at (52, -170) to the origin, and the outer one scales
    // it and moves it back. The root therefore stays on the face at every size: the point at x 156
    // comes to 52 + 104 × 0.55 = 109.2 on the youngest.
    const beak = at(
      52,
      -170,
      size,
      at(
        -52,
        170,
        1,
        felt(
          'M40 -196C84 -216 142 -204 156 -160C158 -146 148 -140 142 -150C116 -146 76 -142 46 -146C36 -160 34 -182 40 -196Z',
          '#F39A38',
          {
            shade: 7,
            inside:
              fill('M118 -220H170V-130H132C140 -160 136 -190 118 -220Z', '#E4573D') +
              fill('M30 -170C80 -176 120 -172 150 -160V-130H30Z', '#F7C948'),
          },
        ) + rule('M46 -168C84 -174 118 -170 142 -156', line('#F39A38'), 3.4),
      ),
    );
    return bird(age, {
      colour,
      belly: '#FFF3DC',
      wing: '#3A3658',
      tail,
      bill: 'none',
      feet: '#6FA5C8',
      iris: '#3F78B0',
      rim: '#7FD6C8',
      top: 250,
      mask: fill('M-20 -170C0 -200 60 -204 90 -190V-100H-20Z', '#FFF3DC'),
      over: beak + felt('M0 -236C-6 -254 8 -260 14 -250C22 -262 34 -252 30 -238Z', colour, { shade: 3 }),
      eyes: [14],
      cheeks: false,
      coat: fill('M-10 -30H70V0H-10Z', '#E4573D'),
    });
  },
};
