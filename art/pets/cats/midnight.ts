/*
 * Describes a dark violet cat with small golden stars as settings for the shared sitting figure.
 */
import { POPPY } from '../../base/colours.ts';
import { rule } from '../../base/svg.ts';
import type { Kind } from '../kind.ts';
import { bell } from '../parts/neckwear.ts';
import { sitting } from '../parts/sitting.ts';
import { whiskers } from './markings.ts';

/**
 * Joins one upright cross per place into a single path: [-8, -222] gives M-14 -222h12M-8 -228v12,
 * two strokes of 12 that meet at the point. The result is only a path, so the caller still has to
 * rule it.
 */
const stars = (...places: [x: number, y: number][]): string =>
  places.map(([x, y]) => `M${x - 6} ${y}h12M${x} ${y - 6}v12`).join('');

/** Fig. */
export const midnight: Kind = {
  id: 22,
  voice: 'cat',
  draw: (age) =>
    sitting(age, {
      colour: '#4A4468',
      belly: '#5B557C',
      innerEar: '#C98AA8',
      ears: 'point',
      tail: 'up',
      nose: '#E0909C',
      iris: '#C98A1E',
      rim: '#F7D25A',
      wear: bell(POPPY),
      paw: '#F4EEF4',
      over: whiskers('#4A4468'),
      mask: rule(stars([-8, -222], [22, -232], [48, -218]), '#F7D25A', 3),
      coat: rule(stars([-46, -100], [-64, -76], [-30, -76]), '#F7D25A', 3),
    }),
};
