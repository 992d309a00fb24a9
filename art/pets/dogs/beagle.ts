/*
 * Describes a brown dog with drooping ears as settings for the shared sitting figure.
 */
import { TEAL } from '../../base/colours.ts';
import { fill } from '../../base/svg.ts';
import type { Kind } from '../kind.ts';
import { collar } from '../parts/neckwear.ts';
import { sitting } from '../parts/sitting.ts';

/** Biscuit. */
export const beagle: Kind = {
  id: 4,
  voice: 'dog',
  // The mask is a darker patch on one side of the head only: its edge starts at x = 40 and bulges
  // outwards.
  draw: (age) =>
    sitting(age, {
      colour: '#C98447',
      belly: '#FFF0D8',
      ears: 'flop',
      earColour: '#9A6038',
      tail: 'curl',
      tongue: true,
      wear: collar(TEAL),
      mask: fill('M40 -250C90 -250 120 -200 100 -150C60 -150 40 -200 40 -250Z', '#8A5535'),
    }),
};
