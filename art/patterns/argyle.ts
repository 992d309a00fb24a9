/*
 * Sews dashed diagonals from corner to corner over one diamond, so the lines run on into the
 * neighbouring tiles.
 */
import { dark } from '../base/colours.ts';
import { stitch } from '../base/felt.ts';
import { fill } from '../base/svg.ts';
import { pale, printed } from './pattern.ts';

const SAGE = '#9FC7A8';

export const argyle = printed(
  SAGE,
  50,
  70,
  fill('M25 2L47 35L25 68L3 35Z', pale(SAGE)) + stitch('M0 0L50 70M50 0L0 70', dark(SAGE, 0.42), 1.4, '4 3.4'),
);
