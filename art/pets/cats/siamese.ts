/*
 * Describes a cream cat as settings for the shared sitting figure, with ears, tail and paws in one
 * dark brown.
 */
import { PLUM } from '../../base/colours.ts';
import { fill } from '../../base/svg.ts';
import type { Kind } from '../kind.ts';
import { bell } from '../parts/neckwear.ts';
import { sitting } from '../parts/sitting.ts';
import { whiskers } from './markings.ts';

/** Velvet. */
export const siamese: Kind = {
  id: 15,
  voice: 'cat',
  // Mask and snout share a lighter brown, so that the strip down the face runs into the muzzle
  // without a visible edge.
  draw: (age) =>
    sitting(age, {
      colour: '#F5E3C6',
      belly: '#FFF7E6',
      ears: 'point',
      earColour: '#6B4A4A',
      innerEar: '#C99A94',
      tail: 'up',
      tailColour: '#6B4A4A',
      paw: '#6B4A4A',
      iris: '#5FB4F0',
      snout: '#B58F7C',
      nose: '#4A2F34',
      wear: bell(PLUM),
      mask: fill('M8 -150C16 -160 18 -176 20 -196C24 -212 46 -212 50 -196C52 -176 54 -160 62 -150Z', '#B58F7C'),
      over: whiskers('#F5E3C6'),
    }),
};
