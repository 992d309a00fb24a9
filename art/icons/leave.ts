/*
 * Draws a door frame with a gold arrow over it that runs out past the right side.
 */
import { GOLD } from '../base/colours.ts';
import { PEACH, piece } from './felts.ts';

export const leave =
  piece('M8 4H42V60H8Z', PEACH) +
  piece('M14 10H36V54H14Z', '#7A3E2E', { shade: 0, outline: 2.4 }) +
  piece('M26 26H44V16L62 32L44 48V38H26Z', GOLD, { shade: 3 });
