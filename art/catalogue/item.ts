import { type Gender, MEASURES } from '../figure/measures.ts';
import type { Worn } from '../figure/figure.ts';
import { joined, type Sprite } from '../garments/garment.ts';

/** Something of the catalogue, and whom it is cut for. */
export interface Item extends Omit<Worn, 'category'> {
  category: Worn['category'] | 'BODIES';
  /** What hangs on the head alone fits both. */
  gender: Gender | 'both';
}

export function piecesOf({ gender, draw, altered = false, cloth }: Item): Sprite[] {
  return joined(draw({ ...MEASURES[gender === 'boy' ? 'boy' : 'girl'], altered }, cloth));
}
