import { type Colour, DAWN, SKY } from '../base/colours.ts';
import { felt } from '../base/felt.ts';
import { at, ellipse, type Svg } from '../base/svg.ts';
import { fish } from '../rewards/fish.ts';
import { LILAC, MEADOW, PEACH, RAIN } from '../rewards/rewards.ts';
import { type Breed, pet } from './pet.ts';
import { PETS } from './pets.ts';

const MONKEY: Breed = { fur: '#8A5A3C', ears: 'round', tail: 'none', belly: '#F3CFA6' };
const PIGLET: Breed = { fur: '#F0A9A6', ears: 'point', tail: 'none', belly: '#F7C9C2', nose: '#B85C66' };

const head = (breed: Breed): Svg => at(10.6, 24.6, 0.078, pet(breed));

/** One for each kind of pet, from the imaginary ones to those of the forest, and where it lies in the sheet. */
const BADGES: [x: number, ground: Colour, animal: Svg][] = [
  [0, LILAC, head({ ...PETS.mothwing, wings: '' })],
  [25, DAWN, head(MONKEY)],
  [48, SKY, head(PETS.dog)],
  [72, PEACH, head(PETS.cat)],
  [96, MEADOW, head(PETS.hare)],
  [120, DAWN, head(PIGLET)],
  [144, RAIN, at(1.5, 1.5, 0.31, fish)],
  [168, MEADOW, head(PETS.fox)],
];

/** Small heads that tell which kind of pet somebody walks with. */
export const petBadges = (): Svg =>
  BADGES.map(([x, ground, animal]) =>
    at(x, 0, 1, felt(ellipse(11.5, 11.5, 10), ground, { shade: 0, outline: 1.6, inside: animal })),
  ).join('');
