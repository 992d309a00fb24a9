/*
 * Pairs the cookie's address with its size and drawing, centred there.
 */
import { at } from '../base/svg.ts';
import type { Pictures } from '../picture.ts';
import { cookie } from './cookie.ts';

export const adPictures: Pictures = {
  'ads/img/cookie.png': { width: 120, height: 108, draw: () => at(60, 54, 1, cookie) },
};
