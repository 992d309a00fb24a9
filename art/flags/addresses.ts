import type { Pictures } from '../picture.ts';
import { FLAG_CODES, flag } from './flags.ts';

export const flagPictures: Pictures = Object.fromEntries(
  FLAG_CODES.map((code) => [`img/flags/${code}.png`, { width: 80, height: 54, draw: () => flag(code) }]),
);
