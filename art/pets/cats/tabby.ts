/*
 * Describes a blue-grey striped cat as settings for the shared sitting figure.
 */
import type { Kind } from '../kind.ts';
import { collar } from '../parts/neckwear.ts';
import { sitting } from '../parts/sitting.ts';
import { tiger, whiskers } from './markings.ts';

/** Pepper. */
export const tabby: Kind = {
  id: 2,
  voice: 'cat',
  // The whiskers need the fur colour again; tiger supplies the stripes for head, body and thigh.
  draw: (age) =>
    sitting(age, {
      colour: '#7C8AA8',
      belly: '#EEF1F2',
      ears: 'point',
      tail: 'up',
      iris: '#9CCB6A',
      wear: collar('#E4573D'),
      over: whiskers('#7C8AA8'),
      ...tiger('#4D5878', 8),
    }),
};
