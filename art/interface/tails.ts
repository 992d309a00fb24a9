import { type Colour, line, OAT } from '../base/colours.ts';
import { fill, rule, type Svg } from '../base/svg.ts';

/** The tail of a speech bubble, 15 x 20, pointing left; its open side covers the bubble's edge. */
export const tail = (colour: Colour, outline: Colour): Svg =>
  fill('M15 2L2 16L15 18Z', colour) + rule('M15 2L2 16L15 18', outline, 2);

/** The tail below a bubble, 16 x 13. */
export const tailBelow = (colour: Colour, outline: Colour): Svg =>
  fill('M2 0L2 11L15 0Z', colour) + rule('M2 -1V11L15 -1', outline, 2);

/** The tail above the guides' caption, 52 x 42. */
export const tailAbove = (colour: Colour, outline: Colour): Svg =>
  fill('M6 42L2 2L51 42Z', colour) + rule('M6 43L2 2L51 43', outline, 2.4);

/** The tail of a card, 28 x 32, towards the figure on its left; its open side covers the card's teeth. */
export const cardTail = fill('M28 2H22L2 17L22 30H28Z', OAT) + rule('M22 2L2 17L22 30', line(OAT), 2);
