/*
 * Stands a head above a pale torso and stitches the hem in white; it calls stitch directly because
 * seam has a fixed colour.
 */
import { stitch } from '../base/felt.ts';
import { ellipse } from '../base/svg.ts';
import { piece } from './felts.ts';

export const body =
  piece(ellipse(32, 18, 13), '#E3A77C') +
  piece('M12 58C12 38 20 34 32 34C44 34 52 38 52 58Z', '#E9DCCB') +
  stitch('M16 52H48', '#FFFFFF', 2.2);
