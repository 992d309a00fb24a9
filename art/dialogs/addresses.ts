/*
 * Ties the addresses of three dialog windows to drawings that are built once on loading, and that
 * share one size.
 */
import type { Pictures } from '../picture.ts';
import { boyWindow, commercialWindow, girlWindow, GUIDE_WINDOW } from './guide-window.ts';

export const dialogPictures: Pictures = {
  'img/dialogs/guide_girl.jpg': { ...GUIDE_WINDOW, draw: () => girlWindow },
  'img/dialogs/guide_boy.jpg': { ...GUIDE_WINDOW, draw: () => boyWindow },
  'img/dialogs/guide_commercial.jpg': { ...GUIDE_WINDOW, draw: () => commercialWindow },
};
