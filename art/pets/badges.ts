import { PetAge } from '../../contract/codes/pets.ts';
import { type Colour, DAWN, SKY } from '../base/colours.ts';
import { felt } from '../base/felt.ts';
import { at, ellipse, type Svg } from '../base/svg.ts';
import { LILAC, MEADOW, PEACH, RAIN } from '../rewards/rewards.ts';
import { tabby } from './cats/tabby.ts';
import { beagle } from './dogs/beagle.ts';
import { panda } from './exotic/panda.ts';
import { pig } from './farm/pig.ts';
import { fox } from './forest/fox.ts';
import { dragon } from './imaginary/dragon.ts';
import type { Kind } from './kind.ts';
import { penguin } from './marine/penguin.ts';
import { rabbit } from './pets/rabbit.ts';

/** One of each group, from the imaginary ones to those of the forest, and where it lies in the sheet. */
const BADGES: [x: number, ground: Colour, kind: Kind][] = [
  [0, LILAC, dragon],
  [25, DAWN, panda],
  [48, SKY, beagle],
  [72, PEACH, tabby],
  [96, MEADOW, rabbit],
  [120, DAWN, pig],
  [144, RAIN, penguin],
  [168, MEADOW, fox],
];

/** Small heads that tell which group of pets somebody walks with. A baby is nearly all head. */
export const petBadges = (): Svg =>
  BADGES.map(([x, ground, kind]) =>
    at(
      x,
      0,
      1,
      felt(ellipse(11.5, 11.5, 10), ground, {
        shade: 0,
        outline: 1.6,
        inside: at(10.4, 24.4, 0.1, kind.draw(PetAge.BABY)),
      }),
    ),
  ).join('');
