import type { Cloth } from '../../base/cloths.ts';
import { type Colour, dark, light, line } from '../../base/colours.ts';
import type { FeltLook } from '../../base/felt.ts';
import { fill, type Svg } from '../../base/svg.ts';
import { colourOf, piece, seam, stroke } from './felt.ts';
import { front, side, spot, top, track } from './space.ts';

/** Flat cloth with a scalloped hem. */
export function scalloped(width: number, height: number, scallops = Math.round(width / 13)): string {
  const each = width / scallops;
  return `M0 0H${width}V${height - 5}${`q${-each / 2} 10 ${-each} 0`.repeat(scallops)}Z`;
}

/** A cloth that lies over a table or bed and hangs down by `drop` cells. */
export function drape(
  x: number,
  y: number,
  width: number,
  depth: number,
  z: number,
  drop: number,
  material: Cloth | Colour,
  thread?: Colour,
): Svg {
  const colour = colourOf(material);
  const [right, near] = [x + width, y + depth];
  const hanging = (long: number) =>
    piece(scalloped(long * 40, drop * 45), material, { rim: 0 }) + seam(`M3 ${drop * 45 - 9}H${long * 40 - 3}`, thread);
  const shade = fill(scalloped(depth * 40, drop * 45), dark(colour, 0.6), 0.3);
  const lying = `M0 0H${width * 40}V${depth * 40}H0Z`;
  const [back, east, south, west] = [spot(x, y, z), spot(right, y, z), spot(right, near, z), spot(x, near, z)];
  return (
    side(right, near, z, hanging(depth) + shade) +
    front(x, near, z, hanging(width)) +
    top(x, y, z, piece(lying, material, { outline: 0, shade: 0 }) + fill(lying, '#FFF7DD', 0.18)) +
    stroke(track([west, back, east]), line(colour)) +
    stroke(track([west, south, east]), light(colour, 0.55), 2)
  );
}

export interface CushionLook extends FeltLook {
  /** It leans against something that faces down to the right. */
  isAside?: boolean;
  turn?: number;
  size?: number;
  art?: Svg;
}

const CUSHION = 'M-20 -17C-8 -13 8 -13 20 -17C16 -6 16 6 20 17C8 13 -8 13 -20 17C-16 6 -16 -6 -20 -17Z';

/** A loose cushion that leans against a back; its middle lies at x, y, z. */
export function cushion(x: number, y: number, z: number, material: Cloth | Colour, look: CushionLook = {}): Svg {
  const { isAside = false, turn = 0, size = 1.25, art = '', ...rest } = look;
  return (
    `<g transform="translate(${spot(x, y, z).join(' ')}) skewY(${isAside ? -14 : 14}) rotate(${turn}) scale(${size})">` +
    `${piece(CUSHION, material, { shade: 4, outline: 1.6, ...rest })}${art}</g>`
  );
}
