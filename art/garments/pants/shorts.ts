import { line } from '../../base/colours.ts';
import { stitch } from '../../base/felt.ts';
import { rule } from '../../base/svg.ts';
import type { Design } from '../garment.ts';
import { seam } from '../tailor/cloth.ts';
import { trousers } from '../tailor/trousers.ts';

export const shorts: Design = (cut, cloth) =>
  trousers(cut, cloth, {
    length: 0.72,
    ease: 5,
    hem: 11,
    turnUp: cloth.second,
    // The pocket of the far leg would be cut in half by the near one.
    side: () =>
      rule('M-24 18Q-14 20 -10 6', line(cloth.main), 2) + stitch('M-24 23Q-10 24 -6 6', seam(cloth.main), 1.8, '4 3'),
  });
