import { INK, line, TEAL } from '../base/colours.ts';
import { stitch } from '../base/felt.ts';
import { fill, rule, type Svg } from '../base/svg.ts';

/** One length of the striped ribbon that edges a framed dialog: three teeth below, two stripes. */
export const RIBBON = { width: 48, height: 58 };
const EDGE = 50;

const teeth = 'l-8 4l-8 -4'.repeat(5);
const cloth = `M64 -4V${EDGE}${teeth}V-4Z`;
const stripes = [-48, -24, 0, 24, 48, 72].map((x) => `M${x} 58L${x + 36} 0h12L${x + 12} 58Z`).join('');

export const ribbon: Svg =
  `<g opacity=".16">${fill(`M64 ${EDGE + 4}${teeth}V0H64Z`, INK)}</g>` +
  `<clipPath id="cloth"><path d="${cloth}"/></clipPath>` +
  `<g clip-path="url(#cloth)">${fill(cloth, TEAL)}${fill(stripes, '#2F8C86')}</g>` +
  rule(`M64 ${EDGE}${teeth}`, line(TEAL), 2) +
  stitch(`M3 ${EDGE - 5.5}H48`, '#D5EFE6', 1.6, '6.6 5.4');
