/*
 * Gives the trouser tailor loose measures and a function that draws the side panel.
 */
import { fill, rule } from '../../base/svg.ts';
import type { Design } from '../garment.ts';
import { woven } from '../tailor/cloth.ts';
import { trousers } from '../tailor/trousers.ts';

/** Long, light basketball shorts with side panels. */
export const hoopShorts: Design = (cut, cloth) =>
  trousers(cut, woven(cloth), {
    length: 0.98,
    ease: 8,
    hem: 17,
    waist: cloth.second,
    // For a `width` of 30 the panel's inner edge runs from x -19 to -28, and the thread line
    // follows it.
    side: (width) =>
      fill(`M${-width - 20} -10H${11 - width}L${2 - width} 100H${-width - 20}Z`, cloth.second) +
      rule(`M${11 - width} -10L${2 - width} 100`, cloth.thread, 3),
  });
