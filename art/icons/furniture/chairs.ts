/*
 * Paints legs, back and seat in that order: the seat, y 33 to 46, hides the tops of the legs at 42
 * and the lower edge of the back at 36.
 */
import { light, line, TEAL } from '../../base/colours.ts';
import { piece, seam, strap, WOOD } from '../felts.ts';

export const chairs =
  strap('M17 42L14 60M47 42L50 60', WOOD, line(WOOD), 4) +
  piece('M18 5Q32 1 46 5Q50 6 49 11L47 36H17L15 11Q14 6 18 5Z', TEAL) +
  seam('M21 11Q32 8 43 11L41 29H23Z', 2) +
  piece('M13 33H51Q56 33 56 38V41Q56 46 51 46H13Q8 46 8 41V38Q8 33 13 33Z', light(TEAL, 0.16), { shade: 4 });
