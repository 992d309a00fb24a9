import { type Colour, INK, line } from '../base/colours.ts';
import { stitch } from '../base/felt.ts';
import { fill, rule, type Svg } from '../base/svg.ts';

/** One length of a bar on phones: cloth above, at its lower end a seam and two teeth over their shadow. */
export const PHONE_ROW = { width: 20, height: 128 };

const EDGE = PHONE_ROW.height - 8;
const teeth = 'l-5 4l-5 -4'.repeat(3);

export const phoneRow = (colour: Colour, thread: Colour): Svg =>
  `<g opacity=".2">${fill(`M25 ${EDGE + 4}${teeth}V${EDGE - 4}H25Z`, INK)}</g>` +
  fill(`M25 -4V${EDGE}${teeth}V-4Z`, colour) +
  rule(`M25 ${EDGE}${teeth}`, line(colour), 2) +
  stitch(`M2.6 ${EDGE - 4}H20`, thread, 1.5, '5.3 4.7');
