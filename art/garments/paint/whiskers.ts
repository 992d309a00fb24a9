/*
 * Joins whiskers and nose into one sprite, in painting order.
 */
import { OAT } from '../../base/colours.ts';
import { felt } from '../../base/felt.ts';
import { rule } from '../../base/svg.ts';
import { LASH } from '../../figure/lashes.ts';
import { type Design, sprite } from '../garment.ts';

/**
 * This path is stroked twice, 6 wide and then 2.6 on top, which leaves a rim of (6 - 2.6) / 2 =
 * 1.7.
 */
const WHISKERS = 'M-38 -26L-72 -34M-38 -18L-70 -18M-34 -10L-60 -4M52 -26L84 -34M52 -18L80 -18M48 -10L70 -4';

/** A cat's nose, and whiskers that show on every skin. */
export const whiskers: Design = (_cut, { main }) => [
  sprite(
    100,
    rule(WHISKERS, LASH, 6) +
      rule(WHISKERS, OAT, 2.6) +
      felt('M13 -42H35Q32 -31 24 -29Q16 -31 13 -42Z', main, { outline: 2.4, shade: 2 }),
  ),
];
