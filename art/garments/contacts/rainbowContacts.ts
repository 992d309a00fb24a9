import { BLUE, GOLD, LEAF, PLUM, POPPY } from '../../base/colours.ts';
import { disc, eyes, glint, pupil } from '../../figure/eyes.ts';

/** Rings in the colours of the rainbow. */
export const rainbowContacts = eyes(
  (x, y, radius) =>
    [POPPY, GOLD, LEAF, BLUE, PLUM]
      .map((colour, i) => disc(x, y, radius - i * 3, radius + 3 - i * 3, colour))
      .join('') +
    pupil(x, y, radius) +
    glint(x, y, radius),
);
