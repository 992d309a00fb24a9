/*
 * Draws a plum loudspeaker, with an ink cross where the sound icon has its waves.
 */
import { INK, PLUM } from '../base/colours.ts';
import { rule } from '../base/svg.ts';
import { piece } from './felts.ts';

export const silent = piece('M6 22H18L36 8V56L18 42H6Z', PLUM) + rule('M46 24L60 40M60 24L46 40', INK, 5);
