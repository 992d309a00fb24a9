/*
 * Draws a gold kite whose two cream panels meet at (32.5, 23), close to where the stitched spars
 * cross; the tail comes first and so lies beneath.
 */
import { GOLD, INK } from '../base/colours.ts';
import { stitch } from '../base/felt.ts';
import { fill, rule } from '../base/svg.ts';
import { CREAM, piece, THREAD } from './felts.ts';

export const kite =
  rule('M26 50C20 56 30 60 24 63', INK, 2.4) +
  piece('M38 3L58 26L26 52L12 20Z', GOLD, {
    shade: 4,
    inside: fill('M38 3L58 26L32.5 23ZM12 20L32.5 23L26 52Z', CREAM),
  }) +
  stitch('M38 3L26 52M12 20L58 26', THREAD, 2);
