import { light } from '../../base/colours.ts';
import { ellipse, rule } from '../../base/svg.ts';
import { disc, eyes, glint, PUPIL } from '../../figure/eyes.ts';
import type { Design } from '../garment.ts';
import { lens } from './lens.ts';

/** Two holes and a thread, like the eyes of a rag doll. */
export const buttonContacts: Design = (cut, { main, second }) =>
  eyes(
    (x, y, radius) =>
      lens(main)(x, y, radius) +
      rule(ellipse(x, y + 1, radius - 6), light(main, 0.4), 2.5) +
      disc(x - 6, y + 1, 4, 5, PUPIL) +
      disc(x + 6, y + 1, 4, 5, PUPIL) +
      rule(`M${x - 6} ${y + 1}H${x + 6}`, second, 2.6) +
      glint(x, y - 2, radius),
  )(cut);
