import { type Colour, dark } from '../../base/colours.ts';
import { disc, type Iris } from '../../figure/eyes.ts';

/** The plain coloured ground of a contact lens. */
export const lens =
  (colour: Colour): Iris =>
  (x, y, radius) =>
    disc(x, y, radius, radius + 3, dark(colour, 0.4)) + disc(x, y + 3, radius - 4, radius - 1, colour);
