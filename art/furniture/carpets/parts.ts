import type { Cloth } from '../../base/cloths.ts';
import { type Colour, dark } from '../../base/colours.ts';
import type { FeltLook } from '../../base/felt.ts';
import { at, type Svg } from '../../base/svg.ts';
import { piece, stroke } from '../joinery/felt.ts';
import { times } from '../joinery/flat.ts';
import { top } from '../joinery/space.ts';

/** The turn of art that stands upright on the screen. */
export const towardsUs = -45;

export const cloth = (path: string, material: Cloth | Colour, look: FeltLook = {}) =>
  piece(path, material, { shade: 3, outline: 1.8, ...look });

/** What lies below the carpet, such as fringes, and on it, where it may reach over its edge. */
interface Around {
  under?: Svg;
  over?: Svg;
}

/** The whole carpet with its thick edge. */
export const lay = (path: string, colour: Colour, art: Svg, { under = '', over = '' }: Around = {}, shade = 3) =>
  top(
    0,
    0,
    0,
    at(1.8, 1.8, 1, piece(path, dark(colour, 0.3), { shade: 0, rim: 0 })) +
      under +
      cloth(path, colour, { inside: art, shade }) +
      over,
  );

export const fringe = (x: number, y0: number, y1: number, colour: Colour) =>
  stroke(
    times(Math.floor((y1 - y0) / 6) + 1, (i) => `M${x} ${y0 + i * 6}h6`),
    colour,
    2.6,
  );
