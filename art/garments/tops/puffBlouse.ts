/*
 * Builds a bodice with short puffed sleeves; both halves of the collar come from one function,
 * called with -1 and 1.
 */
import { felt, stitch } from '../../base/felt.ts';
import { type Design, knob } from '../garment.ts';
import { bodice } from '../tailor/bodice.ts';
import { CREAM } from '../tailor/cloth.ts';
import { sleeves } from '../tailor/sleeves.ts';

/** Puff sleeves and a round collar. */
export const puffBlouse: Design = (cut, cloth) => {
  const top = -cut.trunk;
  // k flips each x and leaves y alone. The halves start at x -1 and 1, so they stay 2 apart there.
  // The stitch flips too: q-4 9 -14 7 becomes q4 9 14 7.
  const collar = (k: 1 | -1) =>
    felt(
      `M${k} ${top + 5}C${k * 10} ${top - 6} ${k * 28} ${top} ${k * 28} ${top + 12}C${k * 26} ${top + 25} ${k * 8} ${top + 24} ${k} ${top + 9}Z`,
      CREAM,
      {
        outline: 2.6,
        shade: 3,
        inside: stitch(`M${k * 23} ${top + 10}q${-k * 4} 9 ${-k * 14} 7`, cloth.main, 1.6, '4 3'),
      },
    );
  const buttons = knob(0, top + 31, 3, cloth.thread) + knob(0, top + 43, 3, cloth.thread);
  return [
    bodice(cut, cloth, { hem: 14, flare: 5, band: false, over: collar(-1) + collar(1) + buttons }),
    ...sleeves(cut, cloth, { length: 0.66, ease: 6, puff: true, turnUp: cloth.second }),
  ];
};
