/*
 * Gives each flag's image address a size and a drawing function; 'tesku', a code without a flag of
 * its own, gets the kite.
 */
import type { Pictures } from '../picture.ts';
import { FLAG_CODES, flag } from './flags.ts';

const picture = (code: string) => ({ width: 80, height: 54, draw: () => flag(code) });

export const flagPictures: Pictures = {
  'img/flags/tesku.jpg': picture('tesku'),
  ...Object.fromEntries(FLAG_CODES.map((code) => [`img/flags/${code}.png`, picture(code)])),
};
