/*
 * Lists the pictures of the walls by address, with their sizes and `draw` functions. Groups and
 * faces are numbered from 1 in the order of their lists, so reordering a list changes which
 * picture an address shows. Inside those callbacks `at` is the index and hides the imported
 * function.
 */
import { cloud, type Tuft } from '../base/cloud.ts';
import { at } from '../base/svg.ts';
import type { Pictures } from '../picture.ts';
import { faces } from './faces.ts';
import { FIND_FRIENDS, findFriends } from './find-friends.ts';

const WOOL: Tuft[] = [
  [40, 46, 30],
  [82, 36, 35],
  [130, 40, 37],
  [178, 36, 37],
  [222, 36, 35],
  [262, 48, 29],
];

/** The cloud on which one wall leads to the others. */
export const wallPictures: Pictures = {
  'img/walls/selector.png': { width: 300, height: 96, draw: () => at(0, 4, 1, cloud(WOOL)) },
  ...Object.fromEntries(
    findFriends.map((group, at) => [`img/walls/findfriends${at + 1}.jpg`, { ...FIND_FRIENDS, draw: () => group }]),
  ),
  ...Object.fromEntries(
    faces.map((face, at) => [`img/walls/face${at + 1}.png`, { width: 64, height: 64, density: 2.5, draw: () => face }]),
  ),
};
