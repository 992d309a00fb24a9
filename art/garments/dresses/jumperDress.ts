/*
 * Passes its own outline to `bodice`, so that one piece of knit reaches from the neck to below the
 * hips without a skirt. Ribs, yoke bands and long sleeves share the second colour.
 */
import { rule } from '../../base/svg.ts';
import type { Design } from '../garment.ts';
import { bodice } from '../tailor/bodice.ts';
import { pale, woven } from '../tailor/cloth.ts';
import { sleeves } from '../tailor/sleeves.ts';

/** One long jumper with a deep rib and a yoke of snowflakes. */
export const jumperDress: Design = (cut, cloth) => {
  const [top, shoulder, hip] = [-cut.trunk, cut.shoulder + 6, cut.hip + 21];
  const { second } = cloth;
  const wool = woven(cloth, 'knit');
  const path =
    `M-15 ${top}C-28 ${top + 2} ${-shoulder} ${top + 5} ${-shoulder} ${top + 21}L${13 - hip} -30L${-hip} 58Q0 66 ${hip} 58` +
    `L${hip - 13} -30L${shoulder} ${top + 21}C${shoulder} ${top + 5} 29 ${top + 2} 17 ${top}Z`;
  const yoke = (y: number) => `M-80 ${y}Q0 ${y + 10} 80 ${y}`;
  // Outer flakes sit higher, as the bands curve up towards the sides: at x 30 a flake is raised by
  // 3, at x 10 by 1. Each is an upright stroke with two crossing ones.
  const flakes = [-30, -10, 10, 30]
    .map((x) => [x, top - Math.abs(x) * 0.1] as const)
    .map(([x, y]) => `M${x} ${y + 47}v12M${x - 5} ${y + 50}l10 6m0 -6l-10 6`)
    .join('');
  return [
    bodice(cut, wool, {
      path,
      hem: 59,
      rib: second,
      inside: rule(yoke(top + 35) + yoke(top + 64), second, 7) + rule(flakes, pale(cloth), 2.4),
    }),
    ...sleeves(cut, wool, { length: 1.88, ease: 6, rib: second }),
  ];
};
