/*
 * Sews the waist and the hem onto a dress with a single seam path, the hem curving like the
 * skirt's edge.
 */
import { PLUM } from '../base/colours.ts';
import { piece, seam } from './felts.ts';

export const dresses =
  piece('M22 6V14L18 30L8 56Q32 63 56 56L46 30L42 14V6Q32 16 22 6Z', PLUM) + seam('M19 30H45M12 50Q32 56 52 50');
