import { dark } from '../../base/colours.ts';
import { felt } from '../../base/felt.ts';
import { type Design, knob } from '../garment.ts';
import { seam, woven } from '../tailor/cloth.ts';
import { trousers } from '../tailor/trousers.ts';
import { sideSeam } from './sideSeam.ts';

/** A pocket with a flap on each thigh. */
export const cargo: Design = (cut, cloth) =>
  trousers(cut, woven(cloth), {
    length: 1.8,
    ease: 6,
    hem: 5,
    rib: dark(cloth.main, 0.2),
    side: sideSeam(seam(cloth.main)),
    onThigh:
      felt('M-19 34H5V60H-19Z', dark(cloth.main, 0.08), { outline: 2.2, shade: 3 }) +
      felt('M-21 32H7L5 43L-7 47L-19 43Z', cloth.main, { outline: 2.2, shade: 2 }) +
      knob(-7, 42, 2.4, cloth.thread),
  });
