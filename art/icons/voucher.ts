import { GOLD, line } from '../base/colours.ts';
import { stitch } from '../base/felt.ts';
import { at } from '../base/svg.ts';
import { diamond } from './diamond.ts';
import { piece } from './felts.ts';

/** It is worth a diamond in the shop. */
export const voucher =
  piece('M4 14H60V26C52 26 52 38 60 38V50H4V38C12 38 12 26 4 26Z', '#F7D08A') +
  stitch('M44 16V50', line(GOLD), 2.6) +
  at(13, 17, 0.47, diamond);
