/*
 * Gives both bands to the egg as its inside. The zigzag runs from x 0 to 64 although the shell
 * spans 9 to 55, so it reaches both sides.
 */
import { TEAL } from '../base/colours.ts';
import { fill } from '../base/svg.ts';
import { RED, piece } from './felts.ts';

export const egg = piece('M32 4C46 4 55 24 55 39C55 52 45 60 32 60C19 60 9 52 9 39C9 24 18 4 32 4Z', '#F7D08A', {
  shade: 6,
  inside:
    fill(
      'M0 30L8 24L16 30L24 24L32 30L40 24L48 30L56 24L64 30V40L56 34L48 40L40 34L32 40L24 34L16 40L8 34L0 40Z',
      RED,
    ) + `<path d="M8 48H56" stroke="${TEAL}" stroke-width="5" stroke-dasharray="5 6"/>`,
});
