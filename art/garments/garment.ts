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

/** A round button or bead. */
export const knob = (x: number, y: number, radius: number, colour: Colour): Svg =>
  `<circle cx="${x}" cy="${y}" r="${radius}" fill="${colour}" stroke="${line(colour)}" stroke-width="2"/>`;
