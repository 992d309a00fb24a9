/*
 * Scatters a butterfly whose wings mirror each other about x = 0; the body comes last, over the
 * seam where they meet.
 */
import { dark } from '../base/colours.ts';
import { fill, rule } from '../base/svg.ts';
import { scattered } from './pattern.ts';

const HONEY = '#F6DDA6';
const butterfly =
  fill('M0 0C-3 -11 -13 -11 -12 -4C-11 0 -6 1 0 0ZM0 0C3 -11 13 -11 12 -4C11 0 6 1 0 0Z', '#B58FCB') +
  fill('M0 0C-8 1 -10 9 -5 9C-2 9 0 4 0 0ZM0 0C8 1 10 9 5 9C2 9 0 4 0 0Z', '#EDA08C') +
  rule('M0 -4V6', dark(HONEY, 0.42), 2);

export const butterflies = scattered(HONEY, 50, butterfly);
