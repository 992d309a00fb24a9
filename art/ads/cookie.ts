/*
 * Builds the biscuit once, on loading, as one string of layers: the dough, the stitches, then the
 * buttons, so that they lie on top.
 */
import { GOLD, INK, PLUM, POPPY, TEAL } from '../base/colours.ts';
import { felt, stitch } from '../base/felt.ts';
import { ellipse, fill, type Svg } from '../base/svg.ts';

/**
 * A button is 7 in radius; its ink holes sit 2 to either side of x.
 */
const BUTTONS: [x: number, y: number, colour: string][] = [
  [-14, -12, POPPY],
  [12, -4, TEAL],
  [-8, 16, PLUM],
  [22, 18, GOLD],
  [2, -24, GOLD],
];

/** A biscuit with buttons in place of chocolate, and a bite less; 0, 0 is its middle. */
export const cookie: Svg =
  felt(
    'M-2 -46C22 -48 30 -40 34 -30C40 -32 46 -28 46 -20C52 -2 46 30 20 42C-8 52 -42 40 -47 8C-50 -22 -30 -44 -2 -46Z',
    '#D9A871',
  ) +
  stitch('M-34 6C-34 -16 -20 -32 0 -34M34 12C28 26 14 34 -4 34', '#FFF3DC', 2.6, '7 6') +
  BUTTONS.map(
    ([x, y, colour]) =>
      felt(ellipse(x, y, 7), colour, { shade: 2, outline: 2.2 }) +
      fill(ellipse(x - 2, y, 1.3) + ellipse(x + 2, y, 1.3), INK),
  ).join('');
