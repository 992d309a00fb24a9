/*
 * Draws an oval rug in a chosen colour as stacked ellipses, from the shadow up to the stitched
 * border.
 */
import { type Colour, GOLD, INK, light } from '../../base/colours.ts';
import { felt, stitch } from '../../base/felt.ts';
import { ellipse, fill, type Svg } from '../../base/svg.ts';
import { THREAD } from '../parts/pieces.ts';

/**
 * Leaves room for the shadow, which ends at x 316 and y 71.
 */
export const RUG = { width: 320, height: 76 };

/** What a pet sits on: its middle lies at 160, 32. */
export const rug = (colour: Colour): Svg =>
  `<ellipse cx="166" cy="44" rx="150" ry="27" fill="${INK}" opacity=".2"/>` +
  felt(ellipse(160, 32, 148, 26), colour, { shade: 7 }) +
  fill(ellipse(160, 30, 112, 18), light(colour, 0.35)) +
  fill(ellipse(160, 29, 74, 11), GOLD) +
  stitch(ellipse(160, 32, 134, 22), THREAD, 2.6, '8 6');
