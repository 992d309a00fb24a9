import { POPPY } from '../base/colours.ts';
import { cord, stitch } from '../base/felt.ts';
import type { Svg } from '../base/svg.ts';

export const THREAD_END = { width: 320, height: 66 };

/** A long page ends with the end of its thread. */
export const threadEnd: Svg =
  stitch('M20 26C70 4 96 52 150 34C186 22 176 2 158 10C140 20 170 44 214 34', POPPY, 2.6, '9 6') +
  cord('M212 35L284 18', '#DFE3EE', 3, 6.5);
