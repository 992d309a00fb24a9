/*
 * Asks the trouser tailor for a wide knee and hem, and hands it fold lines for thigh and shin.
 */
import { dark } from '../../base/colours.ts';
import { rule } from '../../base/svg.ts';
import type { Design } from '../garment.ts';
import { trousers } from '../tailor/trousers.ts';

/** Culottes swing like a skirt but are trousers. */
export const culottes: Design = (cut, cloth) => {
  // Folds are a darker main colour, so they follow the palette.
  const fold = (path: string) => rule(path, dark(cloth.main, 0.32), 2.2);
  return trousers(cut, cloth, {
    length: 1.36,
    ease: 6,
    knee: 15,
    hem: 22,
    waist: cloth.second,
    onThigh: fold('M-3 10L-6 94M10 20L14 94'),
    onShin: fold('M-6 0L-8 60M14 0L17 60'),
  });
};
