/*
 * Draws a pale yellow crescent and sets the star icon, shrunk to about a third, in its opening.
 */
import { at } from '../base/svg.ts';
import { piece } from './felts.ts';
import { star } from './star.ts';

export const moon =
  piece('M40 6C18 8 8 24 12 40C16 56 36 62 54 50C34 50 26 26 40 6Z', '#F7D98A') + at(38, 14, 0.34, star);
