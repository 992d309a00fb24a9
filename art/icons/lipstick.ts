/*
 * Draws a red stick, its gold collar and a plum case downwards, each overlapping the one before by
 * 2.
 */
import { GOLD, PLUM } from '../base/colours.ts';
import { RED, piece } from './felts.ts';

export const lipstick =
  piece('M24 28V16L40 6V28Z', RED) + piece('M21 26H43V38H21Z', GOLD, { shade: 2 }) + piece('M17 36H47V60H17Z', PLUM);
