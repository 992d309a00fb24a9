import { at } from '../../base/svg.ts';
import type { Design } from '../garment.ts';
import { MOTIFS } from '../motifs.ts';
import { woven } from '../tailor/cloth.ts';
import { trousers } from '../tailor/trousers.ts';

const STARS = [
  [-8, 22],
  [6, 40],
  [-5, 60],
  [8, 76],
] as const;

/** Leggings with a trail of small stars. */
export const leggings: Design = (cut, cloth) => {
  const sky = STARS.map(([x, y]) => at(x, y, 0.34, MOTIFS.star(cloth.thread))).join('');
  return trousers(cut, woven(cloth), { length: 1.93, ease: 1, hem: 12.5, onThigh: sky, onShin: sky });
};
