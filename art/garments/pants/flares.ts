import { rule } from '../../base/svg.ts';
import type { Design } from '../garment.ts';
import { ribbed } from '../tailor/cloth.ts';
import { trousers } from '../tailor/trousers.ts';

/** Narrow to the knee, wide at the foot; cord, where the cloth has no pattern of its own. */
export const flares: Design = (cut, cloth) =>
  trousers(cut, cloth.weave ? cloth : ribbed(cloth, 'cord'), {
    length: 1.9,
    knee: 3,
    hem: 17,
    onShin: rule(`M-40 ${cut.shin * 0.9 - 18}H40`, cloth.second, 5),
  });
