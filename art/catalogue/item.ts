import { type Gender, MEASURES } from '../figure/measures.ts';
import type { Category } from '../garments/category.ts';
import { type Design, type GarmentCloth, joined, type Sprite } from '../garments/garment.ts';

/** Something of the catalogue: a design, whom it is cut for and what it is sewn from. */
export interface Item {
  category: Category['name'] | 'BODIES';
  /** What hangs on the head alone fits both. */
  gender: Gender | 'both';
  /** As in garments/category.ts. */
  flags: number;
  draw: Design;
  /** Cut to the other length, see `Measures`. */
  altered?: boolean;
  cloth: GarmentCloth;
}

export function piecesOf({ gender, draw, altered = false, cloth }: Item): Sprite[] {
  return joined(draw({ ...MEASURES[gender === 'boy' ? 'boy' : 'girl'], altered }, cloth));
}
