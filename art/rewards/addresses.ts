/*
 * Maps addresses of PNG files to the pictures of rewards, empty grounds and two gems. The drawings
 * are made once on import, and each draw just hands back its finished string.
 */
import { SKY } from '../base/colours.ts';
import { at, type Svg } from '../base/svg.ts';
import { diamond } from '../icons/diamond.ts';
import { sapphire } from '../icons/sapphire.ts';
import type { Picture, Pictures } from '../picture.ts';
import { onGround } from './ground.ts';
import { ALIKE, LILAC, RAIN, REWARDS } from './rewards.ts';

/** 114 wide on tablets and in browsers; phones show the same picture 73 wide. */
const square = (art: Svg): Picture => ({ width: 114, height: 114, draw: () => art });
/**
 * Gems are drawn on a grid of 64, and 64 x 1.5 fills the 96.
 */
const gem = (art: Svg): Picture => ({ width: 96, height: 96, draw: () => at(0, 0, 1.5, art) });

export const rewardPictures: Pictures = {
  ...Object.fromEntries(
    Object.keys({ ...REWARDS, ...ALIKE }).map((number) => {
      // Number 23 leads by ALIKE to the entry of 22, while 0 is not in ALIKE and stays 0. One step
      // is followed, so a target must itself be in REWARDS.
      const [ground, art] = REWARDS[ALIKE[Number(number)] ?? Number(number)]!;
      return [`levelrewards/img/reward_${number}.png`, square(onGround(ground, art))];
    }),
  ),
  // The page itself puts gems, creatures and clothes on these.
  'levelrewards/img/ground_diamonds.png': square(onGround(SKY)),
  'levelrewards/img/ground_sapphires.png': square(onGround(RAIN)),
  'levelrewards/img/ground_creature.png': square(onGround(LILAC)),
  'levelrewards/img/reward_1xx.png': square(onGround('#FFFFFF')),
  'topbar/img/diamond.png': gem(diamond),
  'topbar/img/sapphire.png': gem(sapphire),
};
