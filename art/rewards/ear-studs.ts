import { PLUM } from '../base/colours.ts';
import { at } from '../base/svg.ts';
import { piece, seam } from '../icons/felts.ts';
import { star } from '../icons/star.ts';

/** A pair of stars on their card. */
export const earStuds =
  piece('M10 6H54V58H10Z', PLUM) + seam('M15 11H49V53H15Z', 1.8) + at(16, 24, 0.24, star) + at(32.5, 24, 0.24, star);
