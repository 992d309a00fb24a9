import { GOLD } from '../base/colours.ts';
import { stitch } from '../base/felt.ts';
import { ellipse, fill } from '../base/svg.ts';
import { CREAM, piece, RED } from './felts.ts';

/** A ball sewn from three cloths: a game. */
export const beachball =
  piece(ellipse(32, 32, 28), GOLD, {
    shade: 7,
    inside:
      fill('M24 20C30 6 44 -2 66 4V34C52 20 38 16 24 20Z', CREAM) +
      fill('M24 20C38 30 44 46 40 66H8C20 52 26 36 24 20Z', '#7FD6C8'),
  }) +
  stitch(
    'M24 20C36 15 50 19 59 30M24 20C38 30 43 44 40 58M24 20C26 36 22 48 14 53M24 20C14 22 8 26 5 32M24 20C26 12 32 6 40 5',
    '#8A4A1E',
    2.6,
    '5 4',
  ) +
  piece(ellipse(24, 20, 5), RED, { shade: 1, outline: 2.4 });
