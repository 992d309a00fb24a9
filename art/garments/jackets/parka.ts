/*
 * Draws a closed coat from the shared bodice and sleeves, with zip, pockets and fur laid over it.
 * The fur is computed from one row of points that serves both the tufts and their hairs, so they
 * stay together on each cut. It is added after the zip and hides the zip's upper end.
 */
import { type Colour, dark, line } from '../../base/colours.ts';
import { felt, stitch } from '../../base/felt.ts';
import { fill, rule } from '../../base/svg.ts';
import type { Design } from '../garment.ts';
import { bodice } from '../tailor/bodice.ts';
import { seam } from '../tailor/cloth.ts';
import { sleeves } from '../tailor/sleeves.ts';
import { zip } from './zip.ts';

const FUR = '#EAD9BE';

/** Winter coat with a fur-edged hood. */
export const parka: Design = (cut, cloth) => {
  const { main, second, thread } = cloth;
  const tufts = Array.from({ length: 11 }, (_, i) => {
    // `i` runs from 0 to 10, so eleven points cover the half turn with both ends. For a shoulder
    // of 50, x goes from -45 through 1 to 47, while y sinks by 20 in the middle and rises again.
    const angle = (Math.PI * i) / 10;
    return [1 - Math.cos(angle) * (cut.shoulder - 4), 2 - cut.trunk + Math.sin(angle) * 20] as const;
  });
  // Used twice on the same points: circles of 12.5 in the line colour, then 9.5 in FUR. The 3
  // units left over form an outline around the whole ruff instead of around each tuft.
  const fur = (radius: number, colour: Colour) =>
    `<g fill="${colour}">${tufts.map(([x, y]) => `<circle cx="${x.toFixed(1)}" cy="${y.toFixed(1)}" r="${radius}"/>`).join('')}</g>`;
  const hairs = tufts.map(([x, y]) => `M${(x - 3).toFixed(1)} ${(y + 2).toFixed(1)}q3 3 6 -1`).join('');
  const pocket = (x: number) =>
    felt(`M${x} -6h22v26h-22Z`, main, { outline: 2.2, shade: 3, inside: fill(`M${x} -6h22v8h-22Z`, second) });
  return [
    bodice(cut, cloth, {
      ease: 9,
      hem: 40,
      flare: 10,
      band: false,
      inside: rule('M-80 -34H80', line(main), 2.4) + stitch('M-80 -29H80', seam(main)),
      over:
        zip(cut, 40, thread) +
        pocket(-36) +
        pocket(18) +
        fur(12.5, line(FUR)) +
        fur(9.5, FUR) +
        rule(hairs, dark(FUR, 0.25), 2),
    }),
    ...sleeves(cut, cloth, { length: 1.85, ease: 8, rib: second }),
  ];
};
