/*
 * Draws a gold shirt with short sleeves and a seam just above its lower edge.
 */
import { GOLD } from '../base/colours.ts';
import { piece, seam } from './felts.ts';

export const tops =
  piece('M22 8L8 14L2 30L13 34L15 28V57H49V28L51 34L62 30L56 14L42 8Q32 17 22 8Z', GOLD) + seam('M15 51H49');
