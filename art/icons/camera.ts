/*
 * Puts a lens on the camera from two discs round 32, 35; the inner one has no outline, so CREAM
 * shows as a plain ring 6 units wide.
 */
import { ellipse } from '../base/svg.ts';
import { CREAM, GREEN, piece } from './felts.ts';

export const camera =
  piece(
    'M8 18H18L23 10H41L46 18H56C59 18 60 20 60 23V50C60 54 58 55 55 55H9C6 55 4 54 4 50V23C4 20 5 18 8 18Z',
    GREEN,
  ) +
  piece(ellipse(32, 35, 13), CREAM, { shade: 3 }) +
  piece(ellipse(32, 35, 7), '#2B3A5C', { outline: 0, shade: 2 });
