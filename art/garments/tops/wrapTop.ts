/*
 * Draws the crossed fronts as two cords inside the bodice, then lays sash, hanging ends and bow
 * over it. The order matters: upper has to cross under, and the bow has to lie on its ends.
 */
import { cord, felt, stitch } from '../../base/felt.ts';
import type { Design } from '../garment.ts';
import { bodice } from '../tailor/bodice.ts';
import { sleeves } from '../tailor/sleeves.ts';

/** Crossed fronts with a wide border, tied at the side. */
export const wrapTop: Design = (cut, cloth) => {
  const [top, waist] = [-cut.trunk, cut.waist + 9];
  const { second, thread } = cloth;
  const under = `M-18 ${top - 2}C-12 ${top + 14} -4 ${top + 24} 6 ${top + 32}`;
  // Finishes at y -44 on the left, 4 above the point where the sash starts, so the sash is painted
  // across its lower end.
  const upper = `M19 ${top - 2}C8 ${top + 30} -8 ${top + 56} ${-waist} -44`;
  const sash = `M${-waist} -40Q0 -34 ${waist - 1} -40`;
  const bow = 'M12 -38C2 -52 -10 -44 -4 -36C-12 -28 2 -24 12 -36C20 -24 34 -28 27 -37C32 -46 20 -52 12 -38Z';
  return [
    bodice(cut, cloth, {
      hem: 16,
      flare: 5,
      neck: [17, 12],
      band: false,
      inside: cord(under, second, 9, 13) + cord(upper, second, 10, 14) + stitch(upper, thread),
      over:
        cord(sash, thread, 8, 12) +
        felt('M10 -34L2 -8L11 -10L14 -33L20 -12L28 -15L16 -36Z', thread, { outline: 2.2, shade: 2 }) +
        felt(bow, thread, { outline: 2.4, shade: 3 }),
    }),
    ...sleeves(cut, cloth, { length: 1.62, wrist: cut.armWidth / 2 + 11, turnUp: second }),
  ];
};
