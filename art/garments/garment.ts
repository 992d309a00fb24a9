import type { Cloth } from '../base/cloths.ts';
import { type Colour, line } from '../base/colours.ts';
import type { Svg } from '../base/svg.ts';
import type { Measures } from '../figure/measures.ts';
import type { Motif } from './motifs.ts';

/** One piece of a garment: ten times the bone it hangs on, plus its variant; negative ids lie behind the body. */
export interface Sprite {
  id: number;
  art: Svg;
}

export const sprite = (id: number, art: Svg): Sprite => ({ id, art });

/** What a garment is sewn from. All three colours are given, and some designs carry a motif. */
export interface GarmentCloth extends Required<Omit<Cloth, 'weave'>>, Pick<Cloth, 'weave'> {
  motif?: Motif | undefined;
}

/** A design: cut for a figure and sewn from a cloth. Pieces hang from (0, 0), their joint; trunk and head stand up from it. */
export type Design = (cut: Measures, cloth: GarmentCloth) => Sprite[];

/** Pieces that share a sprite id become one, in the order in which they were drawn. */
export function joined(sprites: Sprite[]): Sprite[] {
  const byId = new Map<number, Svg>();
  for (const { id, art } of sprites) byId.set(id, (byId.get(id) ?? '') + art);
  return [...byId].map(([id, art]) => ({ id, art }));
}

export type Category =
  | 'PANTS'
  | 'TOPS'
  | 'SKIRTS'
  | 'DRESSES'
  | 'JACKETS'
  | 'SHOES'
  | 'GLASSES'
  | 'BELTS_SCARFS'
  | 'HATS'
  | 'BAGS'
  | 'JEWELRY'
  | 'STUFF'
  | 'TATOOS'
  | 'LIPSTICK'
  | 'EYE_MAKEUP'
  | 'EYE_CONTACTS'
  | 'PIERCING'
  | 'HAIR'
  | 'BODIES'
  | 'EYES';

/** How a garment is layered, as bits of its flags. */
export const HIGH_HEELS = 4;
export const TORSO_INNER = 8;
export const HEAD_OUTER = 16;
export const COVERS_TOP = 32;
export const COVERS_PANTS = 64 | 128;

export interface Garment {
  category: Category;
  flags: number;
  draw: Design;
}

/** Designs of one category that are layered alike. */
export const garments = <Name extends string>(
  category: Category,
  flags: number,
  designs: Record<Name, Design>,
): Record<Name, Garment> =>
  Object.fromEntries(
    Object.entries<Design>(designs).map(([name, draw]) => [name, { category, flags, draw }]),
  ) as Record<Name, Garment>;

/** A round button or bead. */
export const knob = (x: number, y: number, radius: number, colour: Colour): Svg =>
  `<circle cx="${x}" cy="${y}" r="${radius}" fill="${colour}" stroke="${line(colour)}" stroke-width="2"/>`;
