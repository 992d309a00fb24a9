import { BLUE, type Colour, line, POPPY, SKY, TEAL } from '../base/colours.ts';
import { felt, stitch } from '../base/felt.ts';
import { patch, pinked } from '../base/patch.ts';
import { at, type Svg } from '../base/svg.ts';
import { mitt } from '../creatures/mitt.ts';
import * as icons from '../icons/objects.ts';
import { THREAD } from '../scenes/materials.ts';
import { moon } from '../scenes/props/moon.ts';
import { spoolHouse } from '../scenes/props/spool-house.ts';

/** A swatch of cloth, one for each collection of the shops. */
export const SWATCH = { width: 78, height: 74 };

const HONEY = '#F7D08A';
const PEACH = '#F3C0A8';
const LILAC = '#D8C3E6';
const SAGE = '#BFD7A6';

/** Icons lie on a grid of 64, everything else around a point. */
const icon = (art: Svg): Svg => at(16, 14, 0.72, art);
const middle = (art: Svg, size: number, y = 37): Svg => at(39, y, size, art);

/** By the name or number of the icon; the number of a collection's icon stands in its record. */
export const COLLECTIONS: Record<string, [cloth: Colour, art: Svg]> = {
  all: [TEAL, icon(icons.star)],
  '2ndhand': [LILAC, icon(icons.trade)],
  1: [HONEY, icon(icons.jackets)],
  2: [PEACH, icon(icons.stuff)],
  3: [SKY, icon(icons.sound)],
  4: [SAGE, middle(mitt, 0.46)],
  5: [PEACH, icon(icons.hats)],
  6: [SKY, middle(spoolHouse(POPPY), 0.34, 58)],
  7: [LILAC, middle(moon('#F2B138'), 0.42)],
  8: [BLUE, icon(icons.moon)],
};

const edge = pinked(SWATCH.width - 6, SWATCH.height - 6, 6);

export const collection = ([cloth, art]: [cloth: Colour, art: Svg]): Svg =>
  at(3, 3, 1, felt(edge, cloth, { shade: 0, outline: 2.2 })) +
  stitch(patch(SWATCH.width, SWATCH.height, 8, 11), THREAD, 1.7, '5 4.5') +
  art;

/** Lies over the swatch that was chosen. */
export const chosenFrame: Svg = at(
  3,
  3,
  1,
  `<path d="${edge}" fill="none" stroke="${line(POPPY)}" stroke-width="6"/><path d="${edge}" fill="none" stroke="${POPPY}" stroke-width="4.4" stroke-linejoin="round"/>`,
);
