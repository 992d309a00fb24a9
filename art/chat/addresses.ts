/*
 * Ties the address of the unsent-image picture to its size and drawing.
 */
import type { Pictures } from '../picture.ts';
import { NOT_SENT, notSent } from './notSent.ts';

export const chatPictures: Pictures = {
  'img/v65_image_not_sent.jpg': { ...NOT_SENT, draw: () => notSent },
};
