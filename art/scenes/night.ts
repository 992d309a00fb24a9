import { dice } from '../base/dice.ts';
import { rule, type Svg } from '../base/svg.ts';
import { LAMPLIGHT } from './materials.ts';
import type { SkyColours } from './sky.ts';

export const NIGHT_SKY: SkyColours = ['#2B2440', '#41366A', '#6A5698'];
export const NIGHT_WOOL = '#8C84B8';

/** How much of its own colour a thing keeps at night; the rest of its light turns blue. */
const NIGHT = {
  hills: '.3 .25 0 0 -.1  .05 .48 0 0 -.09  .1 .4 .2 0 .08  0 0 0 1 0',
  props: '.66 0 0 0 .02  0 .56 0 0 .02  .05 .1 .6 0 .08  0 0 0 1 0',
};

/** What is drawn by day, as it looks at night. */
export const dusk = (what: keyof typeof NIGHT, art: Svg): Svg =>
  art &&
  `<filter id="${what}" color-interpolation-filters="sRGB"><feColorMatrix values="${NIGHT[what]}"/></filter><g filter="url(#${what})">${art}</g>`;

/** Stars, stitched crosswise into the upper half of the sky. */
export function stars(width: number, height: number, count: number): Svg {
  const roll = dice(19);
  return Array.from({ length: count }, () => {
    const [x, y, reach] = [roll() * width, roll() * height, 2 + roll() * 4.5];
    return rule(
      `M${(x - reach).toFixed(1)} ${y.toFixed(1)}h${(2 * reach).toFixed(1)}M${x.toFixed(1)} ${(y - reach).toFixed(1)}v${(2 * reach).toFixed(1)}`,
      LAMPLIGHT,
      reach * 0.42,
    );
  }).join('');
}
