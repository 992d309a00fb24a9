import { type Colour, dark, INK, light } from '../base/colours.ts';
import type { Svg } from '../base/svg.ts';
import { type Sprite, sprite } from '../garments/garment.ts';
import type { Gender, Measures } from './measures.ts';

/** Openings of the near and the far eye, measured from the head joint. */
export const EYE_HOLES = [
  'M-62 -61C-61 -80 -46 -90 -29 -90C-11 -90 1 -80 2 -62C0 -48 -13 -41 -30 -41C-47 -41 -60 -47 -62 -61Z',
  'M36 -62C36 -80 48 -90 64 -90C82 -90 92 -79 92 -61C90 -47 79 -41 64 -41C48 -41 38 -48 36 -62Z',
].join('');

/** A boy's eyes are a little lower than a girl's; whatever lies around the eyes is drawn for hers and fitted with this. */
export const EYE_FIT: Record<Gender, string> = { girl: '', boy: 'translate(0 -9) scale(.985 .9)' };

export const fitted = (gender: Gender, art: Svg): Svg =>
  EYE_FIT[gender] && art ? `<g transform="${EYE_FIT[gender]}">${art}</g>` : art;

/** Draws one iris of the given radius around (x, y). */
export type Iris = (x: number, y: number, radius: number) => Svg;

/** A pair of eyes. They lie under the head and look through its holes. */
export const eyes =
  (iris: Iris) =>
  ({ gender }: Measures): Sprite[] => [sprite(100, fitted(gender, iris(-27, -67, 23.5) + iris(67, -67, 21.5)))];

export const disc = (x: number, y: number, rx: number, ry: number, colour: Colour, opacity = 1): Svg =>
  `<ellipse cx="${x}" cy="${y}" rx="${rx}" ry="${ry}" fill="${colour}" opacity="${opacity}"/>`;

export const PUPIL = '#1D1730';
export const pupil: Iris = (x, y, radius) => disc(x, y - 1, radius * 0.5, radius * 0.58, PUPIL);

export const glint: Iris = (x, y) => disc(x - 8, y - 9, 6.4, 7, '#FFFFFF') + disc(x + 8, y + 9, 3, 3, '#FFFFFF', 0.85);

/** Embroidered rays around the pupil. */
export const rays = (x: number, y: number, radius: number, colour: Colour, width: number, gaps: string): Svg =>
  `<ellipse cx="${x}" cy="${y + 1}" rx="${radius - 5}" ry="${radius - 3}" fill="none" stroke="${colour}" stroke-width="${width}" stroke-dasharray="${gaps}" opacity=".5"/>`;

export interface IrisLook {
  /** The lighter lower part. */
  heart?: Colour;
  /** Width and gaps of the embroidered rays. */
  rayWidth?: number;
  rayGaps?: string;
}

/** An iris with fine rays of thread. */
export const iris =
  (colour: Colour, { heart = light(colour, 0.45), rayWidth = 6.5, rayGaps = '2 5' }: IrisLook = {}): Iris =>
  (x, y, radius) =>
    disc(x, y, radius, radius + 3, dark(colour, 0.35)) +
    disc(x, y + 5, radius - 4, radius - 3, colour) +
    disc(x, y + 12, radius - 9, radius - 13, heart) +
    rays(x, y, radius, light(colour, 0.5), rayWidth, rayGaps) +
    pupil(x, y, radius) +
    glint(x, y, radius);

/** Soft shadow of the upper lid; it lies in the holes of the head, so it stays when the eyes move. */
export const lidShadow: Svg = `<path d="${EYE_HOLES}" fill="none" stroke="${INK}" stroke-opacity=".2" stroke-width="13" transform="translate(0 5)"/>`;
