/*
 * Draws a bear from the options of `sitting` alone, with no art of its own; age is passed on
 * unchanged.
 */
import { POPPY } from '../../base/colours.ts';
import type { Kind } from '../kind.ts';
import { kerchief } from '../parts/neckwear.ts';
import { sitting } from '../parts/sitting.ts';

/** Cocoa. */
export const bear: Kind = {
  id: 19,
  voice: 'dog',
  draw: (age) =>
    sitting(age, {
      colour: '#7A5340',
      belly: '#E0BC92',
      innerEar: '#D9A080',
      ears: 'round',
      tail: 'none',
      wear: kerchief(POPPY, 'check'),
      tall: 425,
    }),
};
