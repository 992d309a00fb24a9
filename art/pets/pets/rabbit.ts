/*
 * Draws one kind of pet by passing fixed colours and part names to the shared sitting body, so
 * that age alone changes the result.
 */
import { PLUM } from '../../base/colours.ts';
import type { Kind } from '../kind.ts';
import { bow } from '../parts/neckwear.ts';
import { sitting } from '../parts/sitting.ts';

/** Clover. */
export const rabbit: Kind = {
  id: 8,
  voice: 'rodent',
  draw: (age) =>
    sitting(age, {
      colour: '#E8D3B4',
      belly: '#FFFBF0',
      innerEar: '#F3B9AE',
      ears: 'long',
      head: 'chubby',
      tail: 'puff',
      nose: '#C8606A',
      wear: bow(PLUM),
      tall: 430,
    }),
};
