import { type Colour, dark } from '../../base/colours.ts';
import { felt } from '../../base/felt.ts';
import { ellipse, fill, rule, type Svg } from '../../base/svg.ts';
import { RED } from '../materials.ts';

const HOLES = [-13, 13].flatMap((y) => [-13, 13].map((x) => ellipse(x, y, 6.5))).join('');

/** The moon, a button sewn to the sky; 0, 0 is its middle, its radius 60. */
export const moon = (colour: Colour): Svg =>
  felt(ellipse(0, 0, 60), colour, { shade: 12, shadeStrength: 0.26 }) +
  rule(ellipse(0, 0, 44), dark(colour, 0.16), 5) +
  fill(HOLES, dark(colour, 0.62)) +
  rule('M-13 -13L13 13M13 -13L-13 13', RED, 4.6);
