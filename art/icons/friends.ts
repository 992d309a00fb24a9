/*
 * Overlaps two speech bubbles; the gold one is painted first, so the teal one with the writing
 * seems nearer.
 */
import { GOLD, TEAL } from '../base/colours.ts';
import { piece, writing } from './felts.ts';

export const friends =
  piece('M26 22H52C58 22 60 26 60 30V42C60 48 56 50 52 50H50L50 59L40 50H30C26 50 24 48 24 44Z', GOLD) +
  piece('M10 6H38C44 6 46 10 46 14V28C46 34 42 36 38 36H24L13 46L14 36H10C5 36 4 32 4 28V14C4 8 6 6 10 6Z', TEAL) +
  writing('M13 17H36M13 25H29');
