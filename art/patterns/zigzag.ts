/*
 * Prints a zigzag that overruns the tile by 12.5 on both sides, so the line joins without a gap.
 */
import { rule } from '../base/svg.ts';
import { pale, printed } from './pattern.ts';

const CORN = '#F2C66C';

export const zigzag = printed(CORN, 50, 22, rule('M-12.5 5L0 17L12.5 5L25 17L37.5 5L50 17L62.5 5', pale(CORN), 5));
