/*
 * Draws a denim patch with bulging sides, a cream play triangle on it and stitches down its left
 * edge.
 */
import { stitch } from '../base/felt.ts';
import { CREAM, DENIM, THREAD, piece } from './felts.ts';

export const media =
  piece('M8 14C24 11 40 11 56 14C60 26 60 38 56 50C40 53 24 53 8 50C4 38 4 26 8 14Z', DENIM) +
  piece('M25 20L46 32L25 44Z', CREAM, { outline: 2.6, shade: 3 }) +
  stitch('M12 20v24', THREAD, 3, '4 6');
