/*
 * Draws the same loudspeaker as the silent icon, with two curved waves beside it.
 */
import { INK, PLUM } from '../base/colours.ts';
import { rule } from '../base/svg.ts';
import { piece } from './felts.ts';

export const sound = piece('M6 22H18L36 8V56L18 42H6Z', PLUM) + rule('M45 22Q52 32 45 42M53 14Q64 32 53 50', INK, 5);
