import { light } from '../../base/colours.ts';
import { at } from '../../base/svg.ts';
import type { Design } from '../garment.ts';
import { MOTIFS } from '../motifs.ts';
import { ribbed } from '../tailor/cloth.ts';
import { trousers } from '../tailor/trousers.ts';
import { sideSeam } from './sideSeam.ts';

/** Turned up at the ankle, with a star on the thigh. */
export const jeans: Design = (cut, cloth) =>
  trousers(cut, ribbed(cloth, 'denim'), {
    length: 1.82,
    turnUp: light(cloth.main, 0.55),
    side: sideSeam(cloth.thread),
    onThigh: at(-2, cut.thigh * 0.62, 0.6, MOTIFS.star(cloth.thread)),
  });
