import { type Colour, INK, TEAL } from '../base/colours.ts';
import { at, ellipse, rule, type Svg } from '../base/svg.ts';
import { felt } from '../base/felt.ts';
import { figure, type Look } from '../figure/figure.ts';
import type { GarmentCloth } from '../garments/garment.ts';
import { hill } from '../scenes/hill.ts';
import { type Ridge } from '../scenes/ridge.ts';
import { drifting } from '../scenes/wool.ts';

/** Windows cut their part from the middle of it, so everything of interest keeps to that. */
export const PAINTING = { width: 768, height: 1366 };

export const GREEN: Colour[] = ['#4E8F6E', '#5B9C6A', '#3F8478', '#6BA55F'];
export const MEADOW: Colour[] = ['#8DB56E', '#A3C27A', '#7AA66A', '#C9C97A'];

/** Hair of one colour; its ribbons are golden. */
export const hairOf = (colour: Colour): GarmentCloth => ({ main: colour, second: '#F2B138', thread: TEAL });

/** Somebody who wears what the collection has, with their feet at this point. */
export const model = (x: number, y: number, size: number, look: Look): Svg =>
  at(x, y, size, `<ellipse cx="4" cy="-2" rx="86" ry="13" fill="${INK}" opacity=".17"/>${figure(look)}`);

export const land = (ground: Ridge, colours: Colour[], seed: number): Svg =>
  hill(ground, colours, {
    left: -20,
    right: PAINTING.width + 20,
    bottom: PAINTING.height + 20,
    seed,
    patch: [130, 84],
  });

export const wool = (x: number, y: number, size: number, colour?: Colour): Svg => at(x, y, size, drifting(colour));

export const puddle = (x: number, y: number, radius: number): Svg =>
  felt(ellipse(x, y, radius, radius * 0.2), '#8FC3D6', { shade: 3, outline: 2.6 }) +
  rule(ellipse(x - radius * 0.1, y, radius * 0.56, radius * 0.1), '#E6F3F6', 3);
