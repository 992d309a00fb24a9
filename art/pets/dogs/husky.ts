/*
 * Describes a grey dog with blue eyes as settings for the shared sitting figure.
 */
import { POPPY } from '../../base/colours.ts';
import { fill } from '../../base/svg.ts';
import type { Kind } from '../kind.ts';
import { kerchief } from '../parts/neckwear.ts';
import { sitting } from '../parts/sitting.ts';

/** Juniper. */
export const husky: Kind = {
  id: 5,
  voice: 'dog',
  // The mask has two arches with a pointed blaze between them that rises to y = -226; its pale
  // colour is the belly's.
  draw: (age) =>
    sitting(age, {
      colour: '#76859F',
      belly: '#FBF7EE',
      innerEar: '#EBC7C0',
      ears: 'point',
      head: 'tufts',
      tail: 'fluff',
      iris: '#6FC3E8',
      wear: kerchief(POPPY),
      mask: fill('M-96 -150C-70 -216 -6 -226 12 -176L34 -226L52 -176C74 -226 122 -214 130 -150V-100H-96Z', '#FBF7EE'),
    }),
};
