import { BLUE, type Colour, dark, isPale, mix } from '../../base/colours.ts';
import { disc, type Iris } from '../../figure/eyes.ts';

/** The plain coloured ground of a contact lens. A pale one has some blue, else it would look like the white of the eye. */
export const lens = (colour: Colour): Iris => {
  const tint = isPale(colour) ? mix(colour, BLUE, 0.45) : colour;
  return (x, y, radius) =>
    disc(x, y, radius, radius + 3, dark(tint, 0.4)) + disc(x, y + 3, radius - 4, radius - 1, tint);
};
