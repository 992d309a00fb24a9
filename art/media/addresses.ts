/*
 * Ties the address of the picture for unplayable videos to its size and drawing.
 */
import type { Pictures } from '../picture.ts';
import { unplayable, UNPLAYABLE } from './unplayable.ts';

export const videoPictures: Pictures = {
  'videos/img/v69_unplayable_video.jpg': { ...UNPLAYABLE, draw: () => unplayable },
};
