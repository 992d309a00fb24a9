import type { Pictures } from '../picture.ts';
import { FOOT, here, missing, reported, WELCOME, welcome, years } from './lands.ts';
import { LETTER, letter } from './letter.ts';

/** The school stands on its hill below every page of the friend finder. */
export const friendFinderPictures: Pictures = {
  'friendfinder/img/welcome.png': { ...WELCOME, draw: () => welcome },
  'friendfinder/img/here.png': { ...FOOT, draw: () => here },
  'friendfinder/img/years.png': { ...FOOT, draw: () => years },
  'friendfinder/img/missing.png': { ...FOOT, draw: () => missing },
  'friendfinder/img/reported.png': { ...FOOT, draw: () => reported },
  'friendfinder/img/letter.png': { ...LETTER, draw: () => letter },
};
