/*
 * Draws a small gold ribbon with a pale dashed seam along its middle.
 */
import { GOLD } from '../base/colours.ts';
import { felt, stitch } from '../base/felt.ts';

/** Holds two pages together. */
export const RIBBON = { width: 32, height: 18 };
export const ribbon =
  felt('M2 3Q16 7 30 3V15Q16 11 2 15Z', GOLD, { shade: 2, outline: 2.2 }) + stitch('M7 9H25', '#FFF7DD', 1.8, '4 3.5');
