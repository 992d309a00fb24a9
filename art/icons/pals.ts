/*
 * Draws two people back to front: the right one comes first, so that the shoulders of the larger
 * one on the left overlap theirs.
 */
import { GOLD, TEAL } from '../base/colours.ts';
import { ellipse } from '../base/svg.ts';
import { SKIN, piece } from './felts.ts';

export const pals =
  piece(ellipse(44, 22, 11, 12), SKIN, { shade: 3 }) +
  piece('M30 56C30 40 58 38 60 56Z', GOLD) +
  piece(ellipse(22, 22, 13, 14), '#F0BE96', { shade: 4 }) +
  piece('M8 22C4 4 40 4 36 22C30 14 16 16 8 22Z', '#7A3E2E', { shade: 3 }) +
  piece('M4 58C4 38 40 38 40 58Z', TEAL);
