import { PLUM, TEAL } from '../base/colours.ts';
import type { Pictures } from '../picture.ts';
import { BEATS } from '../newcomers/diamondBirds.ts';
import { BANNER, banner, KIVO, kivoStroke } from './kivo.ts';

/** Kivo, who pulls a banner; the birds with diamonds are among the newcomers, who meet them first. */
export const aniventPictures: Pictures = {
  'anivent/img/kivo.png': { width: KIVO.width * BEATS, height: KIVO.height, draw: () => kivoStroke },
  'anivent/img/banner_ad.png': { ...BANNER, draw: () => banner(TEAL) },
  'anivent/img/banner_gift.png': { ...BANNER, draw: () => banner(PLUM) },
};
