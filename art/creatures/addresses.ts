import type { Pictures } from '../picture.ts';
import { CREATURE_SHEET, creatureSheet } from './sheet.ts';

export const creaturePictures: Pictures = {
  'pilus/img/v64_pilu_spritesheet.png': { ...CREATURE_SHEET, draw: creatureSheet },
};
