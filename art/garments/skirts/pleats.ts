import { cord } from '../../base/felt.ts';
import { type Design, knob } from '../garment.ts';
import { BRASS, woven } from '../tailor/cloth.ts';
import { folds, skirt } from '../tailor/skirt.ts';

/** Tartan pleats with a big pin. */
export const pleats: Design = (cut, cloth) => [
  skirt(cut, woven(cloth, 'check'), {
    length: 54,
    edge: 'pleat',
    count: 7,
    band: cloth.second,
    inside: folds(cut, 54, 20, 3, cloth.main),
    over: cord('M20 14V38', BRASS, 3, 6) + knob(20, 14, 4, BRASS),
  }),
];
