import { type Colour, dark, light } from './colours.ts';
import { idOf, type Svg } from './svg.ts';

/** Width and height of the tile that repeats, and what is woven into it. */
type Tile = [width: number, height: number, art: Svg];

/** Stripes run through one long tile, as hairlines show where tiles of a turned piece meet. */
const LONG = 360;

/** The weaves, each from its second colour and its thread; the ground is the cloth's main colour. */
const WEAVES = {
  stripe: (b: Colour): Tile => [LONG, 22, `<rect width="${LONG}" height="9" fill="${b}"/>`],
  breton: (b: Colour): Tile => [LONG, 16, `<rect width="${LONG}" height="5" fill="${b}"/>`],
  upright: (b: Colour): Tile => [18, LONG, `<rect width="6" height="${LONG}" fill="${b}"/>`],
  gingham: (b: Colour): Tile => [
    20,
    20,
    `<rect width="10" height="20" fill="${b}" opacity=".55"/><rect width="20" height="10" fill="${b}" opacity=".55"/>`,
  ],
  dots: (b: Colour): Tile => [
    20,
    20,
    `<circle cx="5" cy="5" r="3.6" fill="${b}"/><circle cx="15" cy="15" r="3.6" fill="${b}"/>`,
  ],
  zigzag: (b: Colour): Tile => [
    24,
    18,
    `<path d="M0 12L12 3L24 12" stroke="${b}" stroke-width="5" fill="none" stroke-linejoin="round"/>`,
  ],
  cross: (b: Colour): Tile => [
    22,
    22,
    `<path d="M3 3l6 6M9 3l-6 6M14 14l6 6M20 14l-6 6" stroke="${b}" stroke-width="2.6" stroke-linecap="round"/>`,
  ],
  sprig: (b: Colour, thread: Colour): Tile => {
    const leaf = (x: number, y: number, turn: number) =>
      `<ellipse cx="${x}" cy="${y}" rx="3" ry="6" transform="rotate(${turn} ${x} ${y})"/>`;
    const leaves = leaf(8, 9, -32) + leaf(15, 9, 32) + leaf(26, 26, -32) + leaf(33, 26, 32);
    const buds = '<circle cx="11.5" cy="4" r="2.4"/><circle cx="29.5" cy="21" r="2.4"/>';
    return [34, 34, `<g fill="${b}">${leaves}</g><g fill="${thread}">${buds}</g>`];
  },
  posy: (b: Colour, thread: Colour): Tile => {
    const flower = (x: number, y: number) => {
      const leaves = `<path d="M${x} ${y + 1}q-1 7 -6 7q0 -5 6 -7q6 2 6 7q-5 0 -6 -7" fill="${thread}"/>`;
      const petals = [0, 1, 2, 3, 4].map((i) => {
        const angle = (i * 2 * Math.PI) / 5;
        const [dx, dy] = [3.4 * Math.sin(angle), -3.4 * Math.cos(angle)];
        return `<circle cx="${(x + dx).toFixed(1)}" cy="${(y + dy).toFixed(1)}" r="2.6"/>`;
      });
      return `${leaves}<g fill="${b}">${petals.join('')}</g><circle cx="${x}" cy="${y}" r="1.7" fill="${thread}"/>`;
    };
    return [34, 34, flower(9, 9) + flower(26, 25)];
  },
  argyle: (b: Colour, thread: Colour): Tile => [
    30,
    40,
    `<path d="M15 2L28 20L15 38L2 20Z" fill="${b}"/>` +
      `<path d="M0 0L30 40M30 0L0 40" stroke="${thread}" stroke-width="1.6" stroke-dasharray="3 3"/>`,
  ],
  check: (b: Colour, thread: Colour): Tile => [
    36,
    36,
    `<rect width="12" height="36" fill="${b}" opacity=".5"/><rect width="36" height="12" fill="${b}" opacity=".5"/>` +
      `<path d="M24 0V36M0 24H36" stroke="${thread}" stroke-width="2"/>`,
  ],
  knit: (b: Colour): Tile => [
    10,
    9,
    `<path d="M1 1L5 6L9 1" stroke="${b}" stroke-width="2" fill="none" stroke-linecap="round" opacity=".55"/>`,
  ],
  denim: (b: Colour): Tile => [7, 7, `<path d="M0 7L7 0" stroke="${b}" stroke-width="1" opacity=".4"/>`],
  cord: (b: Colour): Tile => [7, LONG, `<rect width="2" height="${LONG}" fill="${b}" opacity=".4"/>`],
};

export type Weave = keyof typeof WEAVES;

export const WEAVE_NAMES = Object.keys(WEAVES) as Weave[];

/** What a thing is sewn from: main colour, second colour, thread, and how it is woven (plain where absent). */
export interface Cloth {
  main: Colour;
  second?: Colour;
  thread?: Colour;
  weave?: Weave | undefined;
}

/**
 * The definitions that a cloth needs in the picture, and the fill that uses them. The pattern begins at height `top`;
 * `laid` is the transform of a cloth that is seen from the side.
 */
export function weave({ main, second, thread, weave: name }: Cloth, top = 0, laid = ''): { defs: Svg; fill: string } {
  if (!name) return { defs: '', fill: main };
  const [width, height, art] = WEAVES[name](second ?? dark(main, 0.2), thread ?? light(main, 0.5));
  // The ground reaches beyond the tile, else a turned cloth shows hairlines between its tiles.
  const tile = `<rect x="-1" y="-1" width="${width + 2}" height="${height + 2}" fill="${main}"/>${art}`;
  const id = idOf(tile + top + laid);
  return {
    defs: `<pattern id="${id}" y="${top % height}" width="${width}" height="${height}" patternUnits="userSpaceOnUse"${laid && ` patternTransform="${laid}"`}>${tile}</pattern>`,
    fill: `url(#${id})`,
  };
}
