/*
 * Describes pets as plain data for pet(): their colours and the names of the parts they are made
 * from.
 */
import { GOLD, PLUM, TEAL } from '../base/colours.ts';
import type { Breed } from './pet.ts';

export const PETS = {
  dog: { fur: '#C98447', ears: 'flop', tail: 'curl', marking: 'eyePatch', belly: '#FFF0D8', collar: TEAL },
  cat: { fur: '#7C8AA8', ears: 'point', tail: 'curl', marking: 'stripes', belly: '#EEF1F2', collar: '#E4573D' },
  fox: { fur: '#E4713A', ears: 'point', tail: 'brush', belly: '#FFF3DC', innerEar: '#5B2D2A' },
  hare: { fur: '#E8D3B4', ears: 'long', tail: 'puff', belly: '#FFFBF0', nose: '#C8606A', collar: PLUM },
  bear: { fur: '#6B4A3A', ears: 'round', tail: 'none', belly: '#D9B48A', collar: GOLD },
  mothwing: {
    fur: '#8FBF9A',
    ears: 'round',
    tail: 'none',
    belly: '#F4F7E4',
    innerEar: GOLD,
    nose: '#3A5A44',
    wings: GOLD,
  },
} satisfies Record<string, Breed>;

/**
 * Follows the keys of `PETS`, which `satisfies` keeps as they are; an annotation as a `Record`
 * would widen this to `string`.
 */
export type PetName = keyof typeof PETS;
