/*
 * Draws a knitted hand, then a ribbed cuff over its lower end, then the face.
 */
import { dark } from '../base/colours.ts';
import { felt } from '../base/felt.ts';
import { rule, type Svg } from '../base/svg.ts';
import { eyes, smile } from './parts.ts';

const WOOL = '#5B8C4A';
const RIB = '#F7D08A';
/**
 * One outline for hand and thumb, which part at 26, -8. It ends at y 36, beneath the cuff that
 * spans 24 to 42.
 */
const HAND = 'M-26 36C-30 4 -32 -42 -2 -44C24 -44 26 -20 26 -8C30 -22 48 -20 46 -4C44 12 30 18 26 36Z';

/** A knitted mitten with its thumb up. */
export const mitt: Svg =
  felt(HAND, { main: WOOL, second: dark(WOOL, 0.45), weave: 'knit' }, { shade: 8 }) +
  felt('M-30 24H30V42H-30Z', RIB, {
    shade: 3,
    inside: rule('M-22 20V44M-13 20V44M-4 20V44M5 20V44M14 20V44M23 20V44', dark(RIB, 0.3), 2),
  }) +
  eyes(0, -12, 22) +
  smile(0, 1, WOOL);
