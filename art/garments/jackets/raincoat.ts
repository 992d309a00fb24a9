/*
 * Builds a long closed coat from the shared bodice and sleeves, with pockets, toggles and hood
 * laid over it. The toggles are counted from the neck, while the pockets keep fixed heights.
 */
import { light, line } from '../../base/colours.ts';
import { cord, felt } from '../../base/felt.ts';
import { rule } from '../../base/svg.ts';
import type { Design } from '../garment.ts';
import { bodice } from '../tailor/bodice.ts';
import { CREAM } from '../tailor/cloth.ts';
import { hood } from '../tailor/collars.ts';
import { sleeves } from '../tailor/sleeves.ts';

/** Oilskin for puddles: closed, long, with toggles. */
export const raincoat: Design = (cut, cloth) => {
  const top = -cut.trunk;
  const { main, second } = cloth;
  // The cord ends at 15 and the cream piece spans 9 to 21, so the piece, drawn second, covers the
  // cord's end.
  const toggle = (y: number) =>
    cord(`M-9 ${y}H15`, second, 3, 6) + felt(`M9 ${y - 4}h12v8h-12Z`, CREAM, { outline: 2, shade: 1 });
  // `x` is the pocket's middle. The flap is 28 wide over a pouch of 24 and comes last, so it juts
  // out 2 on each side and hides the pouch's upper edge.
  const pocket = (x: number) =>
    felt(`M${x - 12} 4H${x + 12}V24H${x - 12}Z`, main, { outline: 2.2, shade: 3 }) +
    felt(`M${x - 14} 0H${x + 14}V10H${x - 14}Z`, light(main, 0.15), { outline: 2.2, shade: 2 });
  return [
    bodice(cut, cloth, {
      ease: 9,
      hem: 46,
      flare: 13,
      band: false,
      inside: rule(`M3 ${top}V70`, line(main), 2.4),
      over: pocket(-26) + pocket(30) + toggle(top + 42) + toggle(top + 66) + toggle(top + 90) + hood(cut, main),
    }),
    ...sleeves(cut, cloth, { length: 1.84, ease: 8, turnUp: second }),
  ];
};
