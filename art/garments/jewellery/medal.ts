/*
 * Hangs a medal on a V-shaped ribbon made with the strap helper of the bags. The ribbon's point is
 * at `top + 52`, and the medal around `top + 62` is drawn later and covers it.
 */
import { GOLD, OAT } from '../../base/colours.ts';
import { felt, stitch } from '../../base/felt.ts';
import { at, ellipse } from '../../base/svg.ts';
import { strap } from '../bags/straps.ts';
import { type Design, sprite } from '../garment.ts';
import { MOTIFS } from '../motifs.ts';

/** A gold medal on a ribbon. */
export const medal: Design = (cut, { main, second }) => {
  const top = -cut.trunk;
  const ribbon = `M-15 ${top + 3}L2 ${top + 52}L19 ${top + 3}`;
  return [
    sprite(
      70,
      strap(ribbon, main) +
        stitch(ribbon, second) +
        felt(ellipse(2, top + 62, 14), GOLD, { outline: 2.8, shade: 4 }) +
        at(2, top + 62, 0.58, MOTIFS.star(OAT)),
    ),
  ];
};
