/*
 * Layers a sun and a hill on a felt card, then the plus last so that it covers the corner.
 */
import { GOLD, OAT } from '../base/colours.ts';
import { ellipse, fill } from '../base/svg.ts';
import { added, piece } from './felts.ts';

export const addpicture =
  piece('M6 12Q32 8 58 12Q60 32 58 52Q32 56 6 52Q4 32 6 12Z', OAT, { shade: 4 }) +
  fill(ellipse(21, 25, 5), GOLD) +
  fill('M11 47L26 32L36 41L44 34L53 47Z', '#6BA55F') +
  added(49, 49);
