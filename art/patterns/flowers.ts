/*
 * Scatters a flower made of one petal turned in steps of 72 degrees; the centre comes last and
 * hides the petals' inner ends.
 */
import { at, ellipse, fill } from '../base/svg.ts';
import { scattered } from './pattern.ts';

const petal = fill(ellipse(0, -6.5, 4, 5), '#F6EAF7');
const flower =
  [0, 72, 144, 216, 288].map((turn) => at(0, 0, 1, petal, turn)).join('') + fill(ellipse(0, 0, 3.4), '#F2B138');

export const flowers = scattered('#C9B2DF', 50, flower, 0.8);
