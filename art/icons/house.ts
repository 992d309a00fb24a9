/*
 * Draws cream walls first, so that the red roof overlaps their top and the door lies on them.
 */
import { CREAM, piece, RED, WOOD } from './felts.ts';

export const house =
  piece('M12 30H52V58H12Z', CREAM) +
  piece('M32 5L61 31L55 36H9L3 31Z', RED) +
  piece('M25 58V45Q32 37 39 45V58Z', WOOD, { shade: 2 });
