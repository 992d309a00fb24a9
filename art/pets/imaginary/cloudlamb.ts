/*
 * Draws a lamb of wool tufts with a rainbow for a tail, without the shared sitting pose. The body
 * is scaled by age while the face keeps its full size and is only moved, so a baby has a large
 * head on a small body. Both are handed to grown together with the height that results.
 */
import { cord, felt } from '../../base/felt.ts';
import { at, rule } from '../../base/svg.ts';
import type { Kind } from '../kind.ts';
import { EARS } from '../parts/ears.ts';
import { eye, mouth } from '../parts/faces.ts';
import { byAge, grown } from '../parts/growth.ts';
import { faint, wool } from '../parts/pieces.ts';

const RAINBOW = 'M-84 -62C-138 -62 -150 -114 -120 -132';

/** Drizzle. */
export const cloudlamb: Kind = {
  id: 59,
  voice: 'rodent',
  flies: true,
  draw(age) {
    const white = '#F1F7FA';
    const skin = '#8FB4D4';
    const size = byAge(age, 0.72, 0.88, 1);
    // Eyes shrink as the animal ages, and the second is 5% smaller than the first.
    const eyes = byAge(age, 16.5, 15, 13.5);
    // One path is stroked three times, each narrower than the last: 23 over 34 leaves 5.5 of the
    // first colour showing on either side.
    const rainbow = cord(RAINBOW, '#E86A86', 34, 40) + rule(RAINBOW, '#F7CE5B', 23) + rule(RAINBOW, '#7FCBB0', 11);
    const leg = (x: number) =>
      felt(`M${x - 10} -44V-14C${x - 8} -6 ${x + 8} -6 ${x + 10} -14V-44Z`, skin, { shade: 4 });
    const body =
      leg(-62) +
      leg(-30) +
      leg(24) +
      leg(54) +
      rainbow +
      wool(
        white,
        [-96, -78, 32],
        [-66, -108, 34],
        [-64, -62, 30],
        [-24, -124, 36],
        [-22, -62, 34],
        [24, -120, 34],
        [26, -62, 32],
        [66, -92, 34],
        [62, -62, 26],
        [-10, -90, 50],
      );
    // The ears come first so that the head covers their roots. Their transform works from right to
    // left: x 17 goes to 0, is scaled there, and lands on 31, the middle of this face.
    const face =
      `<g transform="translate(31 6) scale(.72 .9) translate(-17 0)">${EARS.leaf.sew(skin, '#F2B9C4').behind}</g>` +
      felt(
        'M-30 -184C-30 -214 0 -226 30 -226C62 -226 92 -214 92 -184C92 -140 66 -114 31 -114C-4 -114 -30 -140 -30 -184Z',
        skin,
        { shade: 9 },
      ) +
      wool(white, [-6, -222, 19], [20, -234, 23], [50, -232, 22], [72, -218, 17]) +
      eye(2, -174, eyes, '#D9EAF7') +
      eye(60, -174, eyes * 0.95, '#D9EAF7') +
      at(0, 8, 1, mouth('#3F6A94')) +
      faint('M-18 -144l5 -9M76 -144l5 -9', '#E8607A', 4.6, 0.8);
    // At size 0.72 the face moves down by 22.4 + 6 and the height falls from 254 to 234.4.
    return grown(
      age,
      254 - 70 * (1 - size),
      at(0, 6 * size, size, body) + at(10 * size, 80 * (1 - size) + 6, 1, face),
      385,
    );
  },
};
