import { OAT, line } from '../base/colours.ts';
import { felt } from '../base/felt.ts';
import { at, type Svg } from '../base/svg.ts';
import { heart } from '../icons/heart.ts';
import type { Pictures } from '../picture.ts';
import { BEATS, BIRD, diamondBirds, LOAD, loads } from './diamondBirds.ts';
import { PAD, pad } from './pad.ts';
import { TILE, TILE_COLOURS, tileGround } from './tileGround.ts';

/** What a bird says that was caught. */
const heartBubble: Svg =
  felt('M12 2H72Q82 2 82 12V38Q82 48 72 48H48L32 64L34 48H12Q2 48 2 38V12Q2 2 12 2Z', '#fff', {
    shade: 0,
    outlineColour: line(OAT),
  }) + at(24, 7, 0.56, heart);

/** Around sign-up and the first days. */
export const newcomerPictures: Pictures = {
  'img/newcomers/pad.png': { ...PAD, draw: () => pad },
  ...Object.fromEntries(
    TILE_COLOURS.map((colour, i) => [`shop/img/bg${i + 1}.png`, { ...TILE, draw: () => tileGround(colour) }]),
  ),
  ...Object.fromEntries(
    diamondBirds.map((bird, i) => [
      `anivent/img/bird${i + 1}.png`,
      { width: BIRD.width * BEATS, height: BIRD.height, draw: () => bird },
    ]),
  ),
  ...Object.fromEntries(
    ['diamond1', 'diamonds1', 'diamondbasket1'].map((name, i) => [
      `anivent/img/${name}.png`,
      { ...LOAD, draw: () => loads[i] ?? '' },
    ]),
  ),
  'anivent/img/bubble.png': { width: 84, height: 66, draw: () => heartBubble },
};
