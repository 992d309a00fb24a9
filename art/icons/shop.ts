/*
 * Draws the bag's handle first, so that its ends vanish behind the red bag, then a seam and a gold
 * star.
 */
import { GOLD, line } from '../base/colours.ts';
import { RED, piece, seam, strap } from './felts.ts';

export const shop =
  strap('M21 24C20 2 44 2 43 24', GOLD, line(RED), 4) +
  piece('M10 20H54L59 54C59 59 56 60 52 60H12C8 60 5 59 5 54Z', RED) +
  seam('M12 28H52', 2.4) +
  piece('M32 34L36 42L45 43L38 49L40 57L32 53L24 57L26 49L19 43L28 42Z', GOLD, { outline: 2.2, shade: 2 });
