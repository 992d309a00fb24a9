import { dark, line } from '../../base/colours.ts';
import { felt, stitch } from '../../base/felt.ts';
import { fill, rule } from '../../base/svg.ts';
import { type Design, knob, sprite } from '../garment.ts';
import { bodice } from '../tailor/bodice.ts';
import { BRASS, woven } from '../tailor/cloth.ts';
import { standCollar } from '../tailor/collars.ts';
import { sleeves } from '../tailor/sleeves.ts';

/** Braid, brass and two tails. */
export const ringmaster: Design = (cut, cloth) => {
  const top = -cut.trunk;
  const { main, second, thread } = cloth;
  const coat = woven(cloth);
  const tails = felt('M-44 -26H-12L-20 74L-42 62ZM46 -26H14L24 74L44 62Z', dark(main, 0.1), {
    shade: 6,
    inside: stitch('M-36 -20L-36 60M38 -20L38 60', thread),
  });
  const cord = (y: number) =>
    rule(`M-24 ${y}Q2 ${y + 9} 27 ${y}`, line(BRASS), 6) +
    rule(`M-24 ${y}Q2 ${y + 9} 27 ${y}`, BRASS, 3) +
    knob(-24, y, 3.6, BRASS) +
    knob(27, y, 3.6, BRASS);
  const epaulette = fill('M-40 -40H40V-3Q0 7 -40 -3Z', BRASS) + rule('M-40 -3Q0 7 40 -3', line(BRASS), 2.4);
  return [
    sprite(70, tails),
    bodice(cut, coat, {
      ease: 7,
      hem: -14,
      band: false,
      inside: rule(`M2 ${top}V0`, line(main), 2.2),
      over: cord(top + 44) + cord(top + 60) + cord(top + 76) + standCollar(cut, second),
    }),
    ...sleeves(cut, coat, { length: 1.84, ease: 6, turnUp: second, onUpper: epaulette }),
  ];
};
