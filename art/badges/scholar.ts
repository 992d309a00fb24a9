/*
 * Puts a graduation cap on the fox, which is shrunk and lowered to make room.
 */
import { GOLD } from '../base/colours.ts';
import { ellipse, fill, rule, at } from '../base/svg.ts';
import { DENIM, piece } from '../icons/felts.ts';
import { fox } from './face.ts';

/**
 * The board comes after the band and hides its upper edge.
 */
const cap =
  piece('M18 16V25Q32 32 46 25V16Z', '#2F5F8C', { shade: 3 }) +
  piece('M32 2L62 13L32 24L2 13Z', DENIM, { shade: 4 }) +
  rule('M54 14V27', GOLD, 4) +
  fill(ellipse(54, 29, 3.6), GOLD);

/** A fox that has left school. */
export const scholar = at(0, 8, 0.94, fox) + at(0, -8, 1, cap);
