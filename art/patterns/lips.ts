/*
 * Repeats one mouth in straight rows; at scale 0.8 its width of 22 becomes 17.6 on a tile of 21.
 */
import { dark } from '../base/colours.ts';
import { fill, rule } from '../base/svg.ts';
import { inRows } from './pattern.ts';

const ROSE = '#F6CBD0';
const mouth =
  fill('M-11 0C-7 -5 -4 -7 0 -4C4 -7 7 -5 11 0C6 7 -6 7 -11 0Z', '#DF7F88') +
  rule('M-8 0Q-4 -1 0 1Q4 -1 8 0', dark(ROSE, 0.42), 1.6);

export const lips = inRows(ROSE, 21, mouth, 0.8);
