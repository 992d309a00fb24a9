import { dark, GOLD, line } from '../base/colours.ts';
import { cord, felt } from '../base/felt.ts';
import { ellipse, rule, type Svg } from '../base/svg.ts';
import { eyes, smile } from './parts.ts';

const WOOL = '#E98A5B';
/** Three bundles of thread that cross on the ball. */
const WINDS =
  'M-36 -16C-26 -32 -8 -40 10 -36M-38 -4C-28 -22 -10 -30 8 -28M-36 12C-34 -2 -26 -10 -14 -16' +
  'M14 -34C32 -26 40 -6 36 14M22 -24C32 -12 32 4 26 18M24 30C32 26 36 20 38 12' +
  'M-34 18C-22 34 0 40 20 32M-30 14C-18 26 -2 30 12 26';
const END = 'M20 28C36 38 46 34 48 24';
const needle = (turn: number): Svg =>
  `<g transform="rotate(${turn} 0 0)">${rule('M0 -52V10', line('#D9A871'), 7)}${rule('M0 -52V10', '#D9A871', 3.6)}${felt(ellipse(0, -50, 5.5), GOLD, { shade: 2, outline: 2.2 })}</g>`;

/** A ball of yarn with two knitting needles in its head. */
export const yarn: Svg =
  needle(-34) +
  needle(30) +
  cord(END, WOOL, 4, 7.4) +
  felt(ellipse(0, 2, 37), WOOL, { inside: rule(WINDS, dark(WOOL, 0.34), 2.6) }) +
  eyes(0, 0, 25) +
  smile(0, 14, WOOL);
