/*
 * Strokes one path twice; the wider line beneath leaves a rim of 2.25 on each side of the teal.
 */
import { TEAL, line } from '../base/colours.ts';
import { rule } from '../base/svg.ts';

const SIGN = 'M25 8L19 56M45 8L39 56M9 23H57M7 42H55';

export const hashtag = rule(SIGN, line(TEAL), 11.5) + rule(SIGN, TEAL, 7);
