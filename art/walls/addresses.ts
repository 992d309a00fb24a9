import { cloud, type Tuft } from '../base/cloud.ts';
import type { Pictures } from '../picture.ts';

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
  'img/walls/selector.png': { width: 300, height: 92, draw: () => cloud(WOOL) },
};
