/*
 * Draws a sitting pet with two jagged fans of brown felt, one behind the body and one behind the
 * head. prickles() cuts a fan, and draw() lays lighter strokes over both before it hands them to
 * sitting().
 */
import { PetAge } from '../../../contract/codes/pets.ts';
import { LEAF } from '../../base/colours.ts';
import { felt } from '../../base/felt.ts';
import { ellipse, fill, rule, type Svg } from '../../base/svg.ts';
import type { Kind } from '../kind.ts';
import { collar } from '../parts/neckwear.ts';
import { sitting } from '../parts/sitting.ts';

const BROWN = '#7A5A4C';

/** Felt cut with pinking shears along the edge of an ellipse, from one angle to another. */
function prickles(x: number, y: number, rx: number, ry: number, from: number, to: number, teeth: number): Svg {
  // Starts at the centre, so closing the path gives a fan.
  let path = `M${x} ${y}`;
  // Two steps for each tooth, with both ends included: 14 teeth give 29 points.
  for (let i = 0; i <= 2 * teeth; i++) {
    // Angles are in degrees and run clockwise, as y points down: 180 is left, 270 is up. They may
    // pass 360, so 150 to 385 goes over the top.
    const angle = ((from + ((to - from) * i) / (2 * teeth)) * Math.PI) / 180;
    // Even points are the notches, odd ones the tips: a radius of 108 gives 102.6 and 118.8.
    const reach = i % 2 ? 1.1 : 0.95;
    path += `L${(x + Math.cos(angle) * rx * reach).toFixed(1)} ${(y + Math.sin(angle) * ry * reach).toFixed(1)}`;
  }
  return felt(`${path}Z`, BROWN);
}

/** Teasel. */
export const hedgehog: Kind = {
  id: 57,
  voice: 'rodent',
  draw(age) {
    const tips = rule(
      'M-60 -236l-6 -12M-24 -254l-4 -13M18 -260v-13M58 -252l5 -12M-84 -206l-12 -7M-92 -170l-13 -2',
      '#C9A58C',
      4.4,
    );
    // The prickles reach at most 168 + 104 * 1.1 = 282.4 up, hence `top`; the ears given here
    // wouldn't tell it.
    return sitting(age, {
      colour: '#F3D6AE',
      belly: '#FFF6E4',
      top: 282,
      tall: 385,
      back:
        prickles(-28, -72, 92, 68, 96, 290, 10) +
        rule('M-84 -100l-12 -8M-96 -70l-14 -2M-88 -44l-12 3M-70 -78l-12 -4M-72 -52l-12 2', '#C9A58C', 4.4),
      behind: prickles(14, -168, 108, 104, 150, 385, 14) + tips,
      ears: {
        front:
          felt(ellipse(-50, -216, 17), '#E2B98C', { shade: 4 }) + felt(ellipse(84, -216, 16), '#E2B98C', { shade: 4 }),
      },
      mask: fill(
        'M-90 -250H130V-196C104 -214 84 -214 70 -200C56 -220 36 -222 18 -204C0 -222 -22 -220 -34 -200C-50 -214 -70 -210 -90 -190Z',
        BROWN,
      ),
      wear: age === PetAge.BABY ? '' : collar(LEAF),
    });
  },
};
