/*
 * Sews one set of small stars onto narrow trousers.
 */
import { at } from '../../base/svg.ts';
import type { Design } from '../garment.ts';
import { MOTIFS } from '../motifs.ts';
import { woven } from '../tailor/cloth.ts';
import { trousers } from '../tailor/trousers.ts';

const STARS = [
  [-7, 14],
  [6, 32],
  [-6, 48],
  [4, 64],
] as const;

/** Leggings with a trail of small stars. */
export const leggings: Design = (cut, cloth) => {
  // Thigh and shin share this drawing, so moving a star in the table moves it on both.
  const sky = STARS.map(([x, y]) => at(x, y, 0.34, MOTIFS.star(cloth.thread))).join('');
  return trousers(cut, woven(cloth), { length: 1.93, hem: 3, onThigh: sky, onShin: sky });
};
