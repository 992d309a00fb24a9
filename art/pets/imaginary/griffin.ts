/*
 * Describes a griffin as options for the shared sitting pose, half bird and half beast. Feathered
 * plumes are given as the ears, a beak takes the place of the muzzle, and a white mask with a
 * woolly ruff makes the bird's front. The wing is the one piece scaled here by age.
 */
import { GOLD } from '../../base/colours.ts';
import { felt, stitch } from '../../base/felt.ts';
import { at, fill, rule } from '../../base/svg.ts';
import type { Kind } from '../kind.ts';
import { byAge } from '../parts/growth.ts';
import { onBothSides, spots, THREAD, wool } from '../parts/pieces.ts';
import { sitting } from '../parts/sitting.ts';
import { wing } from './wing.ts';

/** Quill. */
export const griffin: Kind = {
  id: 13,
  voice: 'chicken',
  draw(age) {
    const colour = '#D9A05A';
    const white = '#FFF3DC';
    // The tip at y -282 sets the top of 282 given below, so a taller plume needs a larger top.
    const plume =
      felt('M-66 -194C-96 -222 -100 -262 -84 -282C-54 -274 -20 -256 -2 -232Z', '#A9703A', { shade: 6 }) +
      stitch('M-38 -218C-56 -232 -70 -250 -76 -266M-54 -232l-14 -2M-60 -242l0 -14', THREAD, 2.4);
    // Passed as the front of the ears, in place of one of the named ear shapes.
    const crest = onBothSides(plume);
    const size = byAge(age, 0.62, 0.85, 1);
    // The nostrils are joined after the felt, or it would hide them. At 27 and 43 they lie evenly
    // about x 35, the middle of a beak that runs from 10 to 60.
    const beak =
      felt('M10 -168C16 -186 54 -186 60 -168C64 -150 50 -142 42 -126C36 -134 20 -142 10 -168Z', GOLD, {
        shade: 5,
      }) + spots('#8A5A1E', [27, -170, 3, 4], [43, -170, 3, 4]);
    // The muzzle is switched off because the beak comes in through over.
    return sitting(age, {
      colour,
      belly: white,
      ears: { front: crest },
      muzzle: 'none',
      tail: 'tuft',
      tip: '#8A5A3A',
      paw: GOLD,
      iris: '#E0A030',
      top: 282,
      tall: 420,
      back: at(
        -40,
        -90,
        size,
        wing(
          'M0 0C-20 -90 -90 -122 -124 -104C-114 -92 -114 -84 -120 -74C-106 -66 -104 -56 -108 -44C-92 -38 -86 -28 -88 -14C-58 -2 -24 16 4 18Z',
          '#3F9BA6',
          'M-12 -4C-32 -66 -76 -96 -108 -94M-14 4C-44 -40 -76 -62 -106 -70M-12 10C-42 -16 -66 -32 -94 -42',
        ),
      ),
      mask:
        fill('M-100 -150C-84 -214 10 -232 34 -192C56 -232 130 -214 130 -150V-100H-100Z', white) +
        rule('M-30 -226q6 8 12 0M2 -232q6 8 12 0M34 -232q6 8 12 0M62 -226q6 8 12 0', '#A9703A', 4.4),
      over: beak,
      wear: wool(white, [-40, -112, 17], [-16, -102, 19], [14, -98, 20], [44, -102, 19], [68, -112, 17]),
    });
  },
};
