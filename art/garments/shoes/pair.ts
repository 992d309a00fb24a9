import type { Cloth } from '../../base/cloths.ts';
import { type Colour, dark, line } from '../../base/colours.ts';
import { felt, stitch } from '../../base/felt.ts';
import { fill, rule, type Svg } from '../../base/svg.ts';
import { type Sprite, sprite } from '../garment.ts';

export interface ShoeLook {
  /** Outline of the sole, which belongs to the shoe's outline. */
  sole?: string;
  inside?: Svg;
  over?: Svg;
  /** For the foot that stands on its toes. */
  heels?: boolean;
}

/** Both shoes, on the pairs 40 and 110 (41 and 111 with heels): down from the ankle, pointing right. */
export function pair(
  path: string,
  cloth: Cloth,
  { sole: edge = '', inside = '', over = '', heels }: ShoeLook,
): Sprite[] {
  const edgeColour = line(cloth.main);
  const outline = `<path d="${path}${edge}" fill="${edgeColour}" stroke="${edgeColour}" stroke-width="6" stroke-linejoin="round"/>`;
  const shoe = felt(path, cloth, { outline: 0, shade: 5, inside }) + over;
  return [40, 110].map((id) => (heels ? id + 1 : id)).flatMap((id) => [sprite(-id, outline), sprite(id, shoe)]);
}

/** Outline of a laced shoe that ends `top` below the ankle, with the ground at `ground`. */
export const upper = (ground: number, top: number): string =>
  `M-13 ${top}H13C13 2 28 8 34 18C37 24 36 ${ground - 4} 34 ${ground - 4}H-15C-19 18 -14 4 -13 ${top}Z`;

export const soleEdge = (ground: number, height = 8): string => `M-17 ${ground - height}H37V${ground + 1}H-17Z`;

export const sole = (ground: number, colour: Colour, height = 8): Svg =>
  fill(
    `M-17 ${ground - height + 1}C-18 ${ground + 2} -15 ${ground + 1} -8 ${ground + 1}H28C39 ${ground + 1} 39 ${ground - 4} 36 ${ground - height}Z`,
    colour,
  ) + stitch(`M-13 ${ground - 3}H32`, dark(colour, 0.35), 1.6, '4 4');

export const laces = (y: number, colour: Colour): Svg =>
  rule(`M4 ${y}l9 -2M6 ${y + 8}l10 -2M11 ${y + 15}l10 -1`, colour, 3.4);
