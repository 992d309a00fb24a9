/*
 * Draws a sack behind the figure, decorated with gathers, a panel and a star, and adds thin straps
 * in front.
 */
import { dark, line } from '../../base/colours.ts';
import { felt, stitch } from '../../base/felt.ts';
import { at, fill, rule } from '../../base/svg.ts';
import { type Design, sprite } from '../garment.ts';
import { MOTIFS } from '../motifs.ts';
import { packStraps } from './straps.ts';

/** A gym bag with a star, hanging from its own strings. */
export const drawstring: Design = (cut, cloth) => {
  const top = -cut.trunk;
  const gathers = rule(
    `M-50 ${top + 8}q-8 12 -8 26M-40 ${top + 8}q-4 12 -2 28M-60 ${top + 14}q-10 10 -12 22`,
    dark(cloth.main, 0.4),
  );
  // The panel spans -100 to 10, wider than the bag itself, so it is handed to `felt` as `inside`
  // rather than laid on top.
  const panel =
    fill('M-100 -30Q-50 -18 10 -26V20H-100Z', cloth.second) +
    rule('M-100 -30Q-50 -18 10 -26', line(cloth.second)) +
    stitch('M-100 -22Q-50 -10 10 -18', cloth.thread);
  const star = at(-62, -50, 0.8, MOTIFS.star(cloth.thread), -10);
  const bag = `M6 ${top + 6}H-48C-62 ${top + 8} -78 ${top + 22} -84 ${top + 50}C-88 -40 -90 -16 -84 0C-60 12 -30 12 6 4Z`;
  // At a width of 5 the straps get no stitching, which starts above 6.
  return [
    sprite(-70, felt(bag, cloth, { shade: 8, inside: gathers + panel + star })),
    packStraps(cut, cloth.second, 5),
  ];
};
