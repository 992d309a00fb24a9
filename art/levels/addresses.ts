/*
 * Ties each address under which a picture of the levels is fetched to its size and the function
 * that draws it. Art made for another size is scaled on the way, such as the 200 wide star by
 * 1.43, while rays, confetti and wool are told their size and fill it.
 */
import type { Cloth } from '../base/cloths.ts';
import { type Colour, GOLD } from '../base/colours.ts';
import { at, type Svg } from '../base/svg.ts';
import type { Picture, Pictures } from '../picture.ts';
import { closedBasket, openBasket } from './baskets.ts';
import { confetti } from './confetti.ts';
import { closedPadlock, openPadlock } from './padlock.ts';
import { rays } from './rays.ts';
import { happyStar, petStar } from './star.ts';
import { wool } from './wool.ts';

/**
 * The place in this list is the number in the address: the first pair becomes basket1.png and
 * basket1_open.png. Changing the order would swap the pictures behind addresses already in use.
 */
const BASKETS: [cloth: Cloth, ribbon: Colour][] = [
  [{ main: '#E4573D', second: '#FFF3DC', weave: 'gingham' }, GOLD],
  [{ main: '#7B4FA0', second: '#F3D3E0', weave: 'dots' }, '#7FD6C8'],
];

/**
 * Scales 240 x 216 by 1.125 to 270 x 243. The shadow reaches down to 218, that is 245.25, which
 * still fits into 248.
 */
const basket = (art: Svg): Picture => ({ width: 270, height: 248, draw: () => at(0, 0, 270 / 240, art) });

/** Sizes are those of tablets and browsers; phones show the same pictures at half of them. */
export const levelPictures: Pictures = {
  'img/levels/padlock.png': { width: 52, height: 64, draw: () => closedPadlock },
  'img/levels/padlock_open.png': { width: 52, height: 64, draw: () => openPadlock },
  'img/levels/star.png': { width: 286, height: 296, draw: () => at(0, 0, 286 / 200, happyStar) },
  ...Object.fromEntries(
    BASKETS.flatMap(([cloth, ribbon], i) => [
      [`img/levels/basket${i + 1}.png`, basket(closedBasket(cloth, ribbon))],
      [`img/levels/basket${i + 1}_open.png`, basket(openBasket(cloth, ribbon))],
    ]),
  ),
  'img/levels/rays.png': { width: 1024, height: 1024, density: 1, draw: () => rays(1024) },
  'img/levels/confetti.png': { width: 768, height: 768, draw: () => confetti(8, 8, 96) },
  'img/levels/wool.png': { width: 768, height: 260, draw: () => wool(768, 260) },
  'pets/img/avatar_pet_level_star.png': { width: 160, height: 160, density: 1, draw: () => petStar },
};
