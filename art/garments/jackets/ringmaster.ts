/*
 * Draws a short tailcoat: the tails in a sprite of their own, then the shared bodice and sleeves
 * with brass trimmings. The tails begin at -26 and the bodice has its hem at -14, so they overlap
 * at the waist; shortening the bodice further would use up that overlap.
 */
import { dark, line } from '../../base/colours.ts';
import { cord, felt, stitch } from '../../base/felt.ts';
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
  // `k` mirrors the tail, 1 for the right and -1 for the left. It multiplies each x and no y, so
  // one path serves both: the inner top corner is at 4 or -4.
  const tail = (k: 1 | -1) => {
    const [waist, hip] = [k * (cut.waist + 4), k * (cut.hip + 12)];
    return felt(
      `M${waist} -26H${k * 4}C${k * 14} 4 ${k * 22} 36 ${k * 24} 74L${hip} 64C${hip} 26 ${hip} -6 ${waist} -26Z`,
      dark(main, 0.1),
      { shade: 6, inside: stitch(`M${k * 9} -20C${k * 19} 8 ${k * 27} 36 ${k * 29} 78`, thread) },
    );
  };
  // The knobs sit on the ends of the cord, -24 and 27, and must move with them.
  const clasp = (y: number) =>
    cord(`M-24 ${y}Q2 ${y + 9} 27 ${y}`, BRASS, 3, 6) + knob(-24, y, 3.6, BRASS) + knob(27, y, 3.6, BRASS);
  // The line repeats the lower curve of the fill with the same control point, so it edges the
  // brass exactly there and nowhere else.
  const epaulette = fill('M-40 -40H40V-3Q0 7 -40 -3Z', BRASS) + rule('M-40 -3Q0 7 40 -3', line(BRASS), 2.4);
  return [
    sprite(70, tail(-1) + tail(1)),
    bodice(cut, coat, {
      ease: 7,
      hem: -14,
      band: false,
      inside: rule(`M2 ${top}V0`, line(main), 2.2),
      over: clasp(top + 44) + clasp(top + 60) + clasp(top + 76) + standCollar(cut, second),
    }),
    ...sleeves(cut, coat, { length: 1.84, ease: 7, turnUp: second, onUpper: epaulette }),
  ];
};
