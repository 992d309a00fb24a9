/*
 * Puts a fixed fox on a knitted bodice and adds long sleeves with matching ribs. FOX is built once
 * when the module loads, so it takes no colour from the cloth.
 */
import { felt } from '../../base/felt.ts';
import { at, fill, rule } from '../../base/svg.ts';
import { type Design, knob } from '../garment.ts';
import { bodice } from '../tailor/bodice.ts';
import { CREAM, woven } from '../tailor/cloth.ts';
import { sleeves } from '../tailor/sleeves.ts';

const NIGHT = '#3A2A2E';
const FOX =
  felt('M-20 -18L-9 -10Q0 -13 9 -10L20 -18C25 -2 18 10 0 18C-18 10 -25 -2 -20 -18Z', '#E98A5B', {
    outline: 2.4,
    shade: 3,
    inside: fill('M-24 0C-12 -2 -5 4 0 12C5 4 12 -2 24 0L10 22H-10Z', CREAM),
  }) +
  knob(0, 13, 2.6, NIGHT) +
  rule('M-11 0q3 -4 6 0M5 0q3 -4 6 0', NIGHT, 2.4);

/** Knitted jumper with a fox that looks out of the chest. */
export const foxJumper: Design = (cut, cloth) => {
  const wool = woven(cloth, 'knit');
  // The fox's origin goes 58 below the top of the trunk: a trunk of 100 gives y -42.
  return [
    bodice(cut, wool, { ease: 7, hem: 17, rib: cloth.second, over: at(3, 58 - cut.trunk, 1.12, FOX) }),
    ...sleeves(cut, wool, { length: 1.87, ease: 6, rib: cloth.second }),
  ];
};
