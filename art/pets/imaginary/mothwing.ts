/*
 * Describes a moth-winged pet as options for the shared sitting pose. Two wings, each with an
 * eyespot, form one group that is scaled by age and set behind the body, on the left because the
 * pet looks right. Feelers with round knobs go over everything else.
 */
import { GOLD } from '../../base/colours.ts';
import { cord, felt } from '../../base/felt.ts';
import { at, ellipse } from '../../base/svg.ts';
import type { Kind } from '../kind.ts';
import { byAge } from '../parts/growth.ts';
import { spots } from '../parts/pieces.ts';
import { sitting } from '../parts/sitting.ts';
import { wing } from './wing.ts';

/** Olive. */
export const mothwing: Kind = {
  id: 11,
  voice: 'cat',
  flies: true,
  draw(age) {
    const gold = GOLD;
    // The pale disc has half the radius and is painted second; the other way round the red one
    // would cover it. Radius 21 gives a centre of 10.5.
    const ring = (x: number, y: number, radius: number) =>
      spots('#C8473A', [x, y, radius]) + spots('#FFF3DC', [x, y, radius * 0.5]);
    // Its spot is joined after the wing, so it lies on top of the felt and the rib stitches.
    const up =
      wing(
        'M-20 -96C-84 -206 -178 -196 -172 -128C-176 -84 -100 -62 -20 -76Z',
        gold,
        'M-34 -96C-90 -184 -158 -176 -156 -126C-154 -96 -96 -78 -36 -84',
      ) + ring(-122, -138, 21);
    const low =
      wing(
        'M-30 -86C-90 -86 -138 -52 -118 -20C-96 6 -50 -16 -28 -54Z',
        '#E98A4A',
        'M-40 -78C-86 -76 -120 -50 -104 -26C-88 -10 -56 -26 -40 -54',
      ) + ring(-88, -44, 11);
    // The lower wing is painted before the upper one, which overlaps it.
    return sitting(age, {
      colour: '#8FBF9A',
      belly: '#F4F7E4',
      innerEar: gold,
      ears: 'round',
      nose: '#3A5A44',
      top: 276,
      tall: 410,
      back: at(0, 10, byAge(age, 0.8, 0.95, 1), low + up),
      over:
        cord('M-2 -240C-6 -262 -18 -272 -30 -270M36 -240C40 -262 52 -272 64 -270', '#5B8C6A', 4, 10) +
        felt(ellipse(-32, -269, 8), gold, { shade: 2, outline: 2.4 }) +
        felt(ellipse(66, -269, 8), gold, { shade: 2, outline: 2.4 }),
    });
  },
};
