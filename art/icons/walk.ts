import { at } from '../base/svg.ts';
import { paw } from './paw.ts';
import { shoes } from './shoes.ts';

/** Somebody's shoe and the paw beside it. */
export const walk = at(-3, -6, 0.78, shoes) + at(29, 27, 0.58, paw);
