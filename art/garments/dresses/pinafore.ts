/*
 * Puts a skirt in the main cloth under a striped shirt, and draws the bib as an overlay on the
 * shirt's bodice. The waistband follows the bib in that overlay and covers its lower edge.
 */
import { dark } from '../../base/colours.ts';
import { cord, felt, stitch } from '../../base/felt.ts';
import { type Design, knob } from '../garment.ts';
import { bodice } from '../tailor/bodice.ts';
import { BRASS, CREAM, seam } from '../tailor/cloth.ts';
import { skirt, waistband } from '../tailor/skirt.ts';
import { sleeves } from '../tailor/sleeves.ts';

/** Bib and straps over a striped shirt. */
export const pinafore: Design = (cut, cloth) => {
  const [top, waist] = [-cut.trunk, cut.waist + 5];
  const { main, second, thread } = cloth;
  // A second colour equal to `CREAM` would make the stripes vanish on the cream shirt, so the
  // thread colour takes its place.
  const shirt = { main: CREAM, second: second === CREAM ? thread : second, thread, weave: 'breton' } as const;
  const straps = `M-23 ${top + 4}L-18 ${top + 40}M25 ${top + 4}L20 ${top + 40}`;
  // The straps come first, so the bib covers their lower ends and the buttons sit on top.
  const bib =
    cord(straps, main, 8, 13) +
    felt(`M-25 ${top + 36}H26L${waist} -34H${-waist}Z`, cloth, { shade: 5 }) +
    stitch(`M-20 ${top + 42}H21L25 -41H-24Z`, seam(main)) +
    knob(-18, top + 41, 4.4, BRASS) +
    knob(20, top + 41, 4.4, BRASS);
  return [
    skirt(cut, cloth, { length: 62, flare: 24, band: false }),
    bodice(cut, shirt, { hem: -32, raw: true, over: bib + waistband(cut, dark(main, 0.2), 8) }),
    ...sleeves(cut, shirt, { length: 1.8 }),
  ];
};
