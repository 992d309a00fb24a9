import { light } from '../../base/colours.ts';
import { fill } from '../../base/svg.ts';
import { eyes, glint, PUPIL, rays } from '../../figure/eyes.ts';
import type { Design } from '../garment.ts';
import { lens } from './lens.ts';

/** Cat's eyes with narrow pupils. */
export const catContacts: Design = (cut, { main }) =>
  eyes(
    (x, y, radius) =>
      lens(main)(x, y, radius) +
      rays(x, y, radius, light(main, 0.6), 7, '2 4') +
      fill(`M${x} ${y - 21}Q${x + 9} ${y} ${x} ${y + 21}Q${x - 9} ${y} ${x} ${y - 21}Z`, PUPIL) +
      glint(x, y, radius),
  )(cut);
