/*
 * Stacks felt from back to front: plate, cake, icing, stitches, candles. The candles come last
 * because their feet at y 29 overlap the icing, whose top rises to 25.5 in the middle.
 */
import { type Colour, PLUM, TEAL } from '../base/colours.ts';
import { stitch } from '../base/felt.ts';
import { ellipse, fill } from '../base/svg.ts';
import { CREAM, DENIM, piece, WOOD } from '../icons/felts.ts';

/**
 * x is the middle of both the candle and its flame.
 */
const candle = (x: number, colour: Colour) =>
  piece(`M${x - 3} 16H${x + 3}V29H${x - 3}Z`, colour, { shade: 1, outline: 2.2 }) +
  piece(`M${x} 5C${x + 5} 10 ${x + 4} 15 ${x} 15C${x - 4} 15 ${x - 5} 10 ${x} 5Z`, '#FFD35C', { shade: 1, outline: 2 });

/** How old somebody is. */
export const cake =
  piece(ellipse(32, 56, 29, 4.5), '#D5DAE6', { shade: 2, outline: 2.4 }) +
  piece('M9 36H55V54Q32 60 9 54Z', WOOD, { inside: fill('M0 43H64V47.5H0Z', CREAM) }) +
  piece('M8 29Q32 22 56 29V39C53 45 48 44 46 39C43 46 37 46 34 39C31 46 25 46 22 39C19 45 11 46 8 39Z', '#F3A3B4', {
    shade: 4,
  }) +
  stitch('M14 32Q32 26 50 32', '#FFF') +
  candle(20, TEAL) +
  candle(32, PLUM) +
  candle(44, DENIM);
