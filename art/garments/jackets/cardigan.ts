/*
 * Builds a cardigan from the shared fronts and sleeves and lays edging, buttons and pocket over
 * the fronts. The second colour joins ribs, edging and pocket.
 */
import { cord, felt } from '../../base/felt.ts';
import { at } from '../../base/svg.ts';
import { type Design, knob } from '../garment.ts';
import { MOTIFS } from '../motifs.ts';
import { woven } from '../tailor/cloth.ts';
import { fronts } from '../tailor/fronts.ts';
import { sleeves } from '../tailor/sleeves.ts';

/** Long and knitted, with a sprout growing out of its pocket. */
export const cardigan: Design = (cut, cloth) => {
  const top = -cut.trunk;
  const { second, thread } = cloth;
  const wool = woven(cloth, 'knit');
  // One path with two strokes, one for each front edge. Both end at 22, the same number as `hem`,
  // so change them together.
  const edge = `M-15 ${top + 2}C-12 ${top + 46} -9 -30 -5 22M17 ${top + 2}C18 ${top + 46} 16 -30 13 22`;
  const buttons = [50, 72, 94, 116].map((y) => knob(-10, top + y, 3.2, thread)).join('');
  // The pocket is drawn after the sprout and hides whatever part of it reaches below -12.
  const pocket =
    at(-27, -18, 0.42, MOTIFS.sprout(thread)) + felt('M-38 -12H-17V5H-38Z', second, { outline: 2.2, shade: 2 });
  return [
    fronts(cut, wool, {
      hem: 22,
      gap: 9,
      rib: second,
      over: cord(edge, second, 7, 11) + buttons + pocket,
    }),
    ...sleeves(cut, wool, { length: 1.88, ease: 7, rib: second }),
  ];
};
