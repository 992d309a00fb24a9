/*
 * Draws bridge and arms first, then the glass, its glints and the frames, so that the frames cover
 * the ends of the bridge. Glass and frames share one path and so stay aligned.
 */
import { line, SKY } from '../base/colours.ts';
import { ellipse, fill, rule } from '../base/svg.ts';
import { RED, strap } from './felts.ts';

const LENSES = ellipse(18, 36, 11.5) + ellipse(46, 36, 11.5);
const BRIDGE_AND_ARMS = 'M29 33q3 -4 6 0M7.5 31L14 18M56.5 31L50 18';

export const glasses =
  strap(BRIDGE_AND_ARMS, RED, line(RED), 2.4, 1.9) +
  fill(LENSES, SKY) +
  rule('M12 39L21 29M40 39L49 29', '#FFFFFF', 3) +
  strap(LENSES, RED, line(RED), 2.8, 1.9);
