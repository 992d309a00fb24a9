import type { Pictures } from '../picture.ts';
import { petBadges } from './badges.ts';

export const petPictures: Pictures = {
  'pets/img/fenby_mugshot_icons_spritesheet.png': { width: 191, height: 23, draw: petBadges },
};
