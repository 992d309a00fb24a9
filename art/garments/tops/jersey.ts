/*
 * Draws a shirt with side panels inside the bodice and the number over it, both in the second
 * colour like the turned-up sleeves.
 */
import { line } from '../../base/colours.ts';
import { fill, rule } from '../../base/svg.ts';
import type { Design } from '../garment.ts';
import { bodice } from '../tailor/bodice.ts';
import { woven } from '../tailor/cloth.ts';
import { sleeves } from '../tailor/sleeves.ts';

/** Team shirt. The 8 reads the same in the mirror, as most figures are painted. */
export const jersey: Design = (cut, cloth) => {
  const [top, shoulder] = [-cut.trunk, cut.shoulder];
  const { main, second } = cloth;
  const shirt = woven(cloth);
  // One stroke that starts at the crossing of the 8: up 19 and back, then down 24 and back.
  const eight = `M2.5 ${top + 52}c-13 -3 -10 -19 0 -19s13 16 0 19c-15 3 -13 24 0 24s15 -21 0 -24`;
  const panel = (k: 1 | -1) =>
    `M${k * (shoulder + 12)} ${top}L${k * (shoulder - 8)} ${top + 40}L${k * (shoulder - 4)} 30H${k * 80}Z`;
  // The 8 is stroked twice, 10.5 wide and then 6, which leaves a border of 2.25 on both sides.
  return [
    bodice(cut, shirt, {
      ease: 7,
      hem: 22,
      neck: [14, 11],
      band: second,
      inside: fill(panel(-1) + panel(1), second),
      over: rule(eight, line(main), 10.5) + rule(eight, second, 6),
    }),
    ...sleeves(cut, shirt, { length: 0.74, ease: 7, turnUp: second }),
  ];
};
