/*
 * Ties the addresses of the creature sheet and of two top bar icons to their sizes and drawings.
 */
import { at } from '../base/svg.ts';
import type { Pictures } from '../picture.ts';
import { bobble } from './bobble.ts';
import { CREATURE_SHEET, creatureSheet } from './sheet.ts';
import { tailorbird } from './tailorbird.ts';

/**
 * The scales fit 64 units: the bobble reaches 42 x 0.7 = 29.4 around the middle, and the bird's
 * head comes to 62 - 232 x 0.26 = 1.7.
 */
export const creaturePictures: Pictures = {
  'pilus/img/v64_pilu_spritesheet.png': { ...CREATURE_SHEET, draw: creatureSheet },
  'topbar/img/creature.png': { width: 64, height: 64, density: 2.5, draw: () => at(32, 31, 0.7, bobble) },
  'topbar/img/bird.png': { width: 64, height: 64, density: 2.5, draw: () => at(27, 62, 0.26, tailorbird) },
};
