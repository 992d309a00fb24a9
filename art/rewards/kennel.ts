/*
 * Draws a small house from back to front: the roof covers the top of the wall, and a shrunken
 * biscuit decorates the roof.
 */
import { TEAL } from '../base/colours.ts';
import { at } from '../base/svg.ts';
import { PEACH, piece, seam } from '../icons/felts.ts';
import { biscuit } from './biscuit.ts';

export const kennel =
  piece('M12 30H52V58H12Z', PEACH) +
  piece('M24 58V48C24 38 40 38 40 48V58Z', '#6B4A3A', { shade: 2, outline: 2.4 }) +
  piece('M32 4L60 30L54 35H10L4 30Z', TEAL) +
  seam('M14 29.5H50', 2) +
  at(32, 19.5, 0.32, biscuit);
