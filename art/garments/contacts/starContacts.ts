/*
 * Layers a lens in the main colour, a star in `PUPIL` and a glint, the glint last so that the star
 * can't cover it.
 */
import { at, fill } from '../../base/svg.ts';
import { eyes, glint, PUPIL } from '../../figure/eyes.ts';
import type { Design } from '../garment.ts';
import { lens } from './lens.ts';

const STAR = fill('M0 -15L5 -5L16 -4L8 4L10 15L0 9L-10 15L-8 4L-16 -4L-5 -5Z', PUPIL);

/** Pupils like stars. */
export const starContacts: Design = (cut, { main }) =>
  eyes((x, y, radius) => lens(main)(x, y, radius) + at(x, y + 1, 1.05, STAR) + glint(x, y, radius))(cut);
