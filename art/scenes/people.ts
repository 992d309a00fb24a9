import { INK } from '../base/colours.ts';
import { at, type Svg } from '../base/svg.ts';
import { tailorbird } from '../creatures/tailorbird.ts';
import { CAST } from '../figure/cast.ts';
import { figure } from '../figure/figure.ts';
import { fox } from '../pets/forest/fox.ts';
import { standing } from '../pets/standing.ts';
import type { Pictures } from '../picture.ts';

const child = (who: keyof typeof CAST): Svg =>
  `<ellipse cx="4" cy="-2" rx="86" ry="13" fill="${INK}" opacity=".16"/>${figure(CAST[who])}`;

/** Who greets the visitors of the first pages, and their sizes there: in browsers and tablets, and on phones. */
const GREETING: [name: string, art: () => Svg, ...sizes: number[]][] = [
  ['marel', () => child('marel'), 0.58, 0.29],
  ['toben', () => child('toben'), 0.58, 0.29],
  ['boy_in_cap', () => child('boyInCap'), 0.58],
  ['girl_in_dots', () => child('girlInDots'), 0.58],
  ['fox', () => at(2, 0, 0.8, standing(fox)), 0.35, 0.169], // from cheek to tail it is wider than a child
  ['bird', () => tailorbird, 0.4],
];
/** Everybody has room in this box, with their feet 20 above its lower edge. */
const [WIDTH, HEIGHT] = [320, 620];

/**
 * Each is a picture of their own, so that a page can place them where its window has room. A style sheet gives all of
 * them the same proportions: 16 to 31.
 */
export const peoplePictures: Pictures = Object.fromEntries(
  GREETING.flatMap(([name, art, ...sizes]) =>
    sizes.map((size, i) => [
      `img/people/${name}${i ? '_w320' : ''}.png`,
      {
        width: WIDTH * size,
        height: HEIGHT * size,
        draw: () => at(WIDTH * size * 0.5, (HEIGHT - 20) * size, size, art()),
      },
    ]),
  ),
);
