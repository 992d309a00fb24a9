/*
 * Draws a voucher with notched sides in a given colour, with a seam near its right end and a
 * reduced icon on its left; clothes and room each get one.
 */
import { type Colour, GOLD } from '../base/colours.ts';
import { at, type Svg } from '../base/svg.ts';
import { piece, seam } from './felts.ts';
import { room } from './room.ts';
import { tops } from './tops.ts';

/** A voucher, with a picture of what it pays. */
const voucher = (colour: Colour, art: Svg): Svg =>
  piece('M4 14H60V25Q52 32 60 39V50H4V39Q12 32 4 25Z', colour) + seam('M46 17V47', 2.4) + at(11, 17, 0.47, art);

export const ticket = voucher(GOLD, tops);
export const roomticket = voucher('#7FBFB6', room);
