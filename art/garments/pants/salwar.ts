/*
 * Combines a wide knee with a narrow hem and a turn-up in the second colour, and draws folds on
 * thigh and shin.
 */
import { dark } from '../../base/colours.ts';
import { rule } from '../../base/svg.ts';
import type { Design } from '../garment.ts';
import { trousers } from '../tailor/trousers.ts';

/** Wide and soft, gathered into an embroidered ankle band. */
export const salwar: Design = (cut, cloth) => {
  const fold = (path: string) => rule(path, dark(cloth.main, 0.3), 2.2);
  // The shin's folds end at 0.8 of `cut.shin`: for a shin of 100, at y 80.
  return trousers(cut, cloth, {
    length: 1.88,
    ease: 9,
    knee: 12,
    hem: 4,
    turnUp: cloth.second,
    onThigh: fold('M-12 20Q-9 50 -14 86M6 30Q9 56 4 90'),
    onShin: fold(`M-10 0Q-12 30 -6 ${cut.shin * 0.8}M8 0Q10 34 4 ${cut.shin * 0.8}`),
  });
};
