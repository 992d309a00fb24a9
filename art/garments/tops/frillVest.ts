/*
 * Dresses the trunk with a bodice and each shoulder with a piece, without calling sleeves. One
 * frill path serves both pieces because it is symmetrical about x 0.
 */
import { dark } from '../../base/colours.ts';
import { felt } from '../../base/felt.ts';
import { rule } from '../../base/svg.ts';
import { piece } from '../../figure/limb.ts';
import type { Design } from '../garment.ts';
import { bodice } from '../tailor/bodice.ts';

/** Sleeveless; two frills fall over the shoulders. */
export const frillVest: Design = (cut, cloth) => {
  const [top, width] = [-cut.trunk, cut.armWidth / 2 + 9];
  const { second, thread } = cloth;
  // These heights do not count from top, unlike those of the bow. An armWidth of 30 gives width
  // 24: the frill starts between x -19 and 19 and spreads to -24 and 24 at y 17.
  const frill =
    `M${5 - width} -2C${8 - width} -16 ${width - 8} -16 ${width - 5} -2L${width} 17Q${width * 0.7} 25 ${width * 0.34} 18` +
    `Q0 26 ${-width * 0.34} 18Q${-width * 0.7} 25 ${-width} 17Z`;
  const gathers = rule('M-5 -8L-7 20M4 -8L6 20', dark(second, 0.35), 2);
  const bow =
    `M-4 ${top + 31}C-16 ${top + 20} -20 ${top + 42} -4 ${top + 36}C0 ${top + 40} 6 ${top + 40} 9 ${top + 36}` +
    `C25 ${top + 42} 22 ${top + 20} 9 ${top + 31}C5 ${top + 28} 0 ${top + 28} -4 ${top + 31}Z`;
  return [
    bodice(cut, cloth, {
      hem: 14,
      flare: 7,
      neck: [17, 10],
      band: second,
      over: felt(bow, thread, { outline: 2.2, shade: 2 }),
    }),
    ...piece(10, frill, second, { inside: gathers }),
    ...piece(140, frill, second, { inside: gathers, root: { width: width - 6, inner: 8 } }),
  ];
};
