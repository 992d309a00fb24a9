/*
 * Draws both bands as one path and hangs the same clip on the end of each.
 */
import { GOLD } from '../../base/colours.ts';
import { felt, stitch } from '../../base/felt.ts';
import { at } from '../../base/svg.ts';
import { strap } from '../bags/straps.ts';
import { type Design, sprite } from '../garment.ts';

/** Braces with brass clips. */
export const braces: Design = (cut, { main, second }) => {
  const top = -cut.trunk;
  // The bands end at x -19 and 22, where the clips are placed; a clip covers the end at y 8.
  const bands = `M-15 ${top + 2}C-18 ${top + 40} -20 -40 -19 8M25 ${top + 4}C27 ${top + 40} 23 -40 22 8`;
  const clip = felt('M-6 2H6V14L0 20L-6 14Z', GOLD, { outline: 2.2, shade: 2 });
  return [sprite(70, strap(bands, main, 7.5) + stitch(bands, second) + at(-19, 0, 1, clip) + at(22, 0, 1, clip))];
};
