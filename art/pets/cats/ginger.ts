/*
 * Describes an orange striped cat as settings for the shared sitting figure.
 */
import { BLUE } from '../../base/colours.ts';
import type { Kind } from '../kind.ts';
import { bow } from '../parts/neckwear.ts';
import { sitting } from '../parts/sitting.ts';
import { tiger, whiskers } from './markings.ts';

/** Cinnamon. */
export const ginger: Kind = {
  id: 37,
  voice: 'cat',
  // The spread of tiger brings mask, coat and thigh at once; as it comes last, it would replace
  // any of them set above it.
  draw: (age) =>
    sitting(age, {
      colour: '#F09A45',
      belly: '#FFF0D6',
      ears: 'point',
      head: 'tufts',
      tail: 'curl',
      nose: '#C8606A',
      iris: '#7FB86A',
      wear: bow(BLUE),
      over: whiskers('#F09A45'),
      ...tiger('#C8642A', 9),
    }),
};
