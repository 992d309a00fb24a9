import type { Pictures } from '../picture.ts';
import { BACKGROUND, BACKGROUNDS } from './backgrounds.ts';

export const lookPictures: Pictures = Object.fromEntries(
  Object.entries(BACKGROUNDS).map(([number, draw]) => [`lookbook/img/look_bg_${number}.jpg`, { ...BACKGROUND, draw }]),
);
