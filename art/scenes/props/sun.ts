import { type Colour, GOLD } from '../../base/colours.ts';
import { stitch } from '../../base/felt.ts';
import { ellipse, fill, type Svg } from '../../base/svg.ts';

/** The sun, a round of cloth with one gold seam; 0, 0 is its middle, its radius 74. */
export const sun = (colour: Colour): Svg =>
  fill(ellipse(0, 0, 74), colour) + stitch(ellipse(0, 0, 62), GOLD, 4, '14 10');
