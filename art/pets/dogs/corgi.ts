/*
 * Describes an orange dog with a white face and chest as settings for the shared sitting figure.
 */
import { TEAL } from '../../base/colours.ts';
import { fill } from '../../base/svg.ts';
import type { Kind } from '../kind.ts';
import { kerchief } from '../parts/neckwear.ts';
import { sitting } from '../parts/sitting.ts';

/** Waffle. */
export const corgi: Kind = {
  id: 1,
  voice: 'dog',
  // The mask is a single shape, a narrow blaze that widens below into the muzzle. It shares its
  // white with the belly, coat and tail tip, so change all four together.
  draw: (age) =>
    sitting(age, {
      colour: '#E0923F',
      belly: '#FFF6E4',
      ears: 'tall',
      head: 'tufts',
      tail: 'puff',
      tip: '#FFF6E4',
      tongue: true,
      wear: kerchief(TEAL, 'gingham'),
      mask: fill('M20 -250C28 -220 26 -196 12 -170L-60 -140V-100H130V-140L60 -170C44 -196 44 -220 50 -250Z', '#FFF6E4'),
      coat: fill('M-20 -130C10 -90 -20 -40 -4 0H60V-130Z', '#FFF6E4'),
    }),
};
