import type { Pictures } from './picture.ts';
import { flagPictures } from './flags/addresses.ts';
import { iconPictures } from './icons/addresses.ts';
import { interfacePictures } from './interface/addresses.ts';

/** Every picture that ships with the client, by its address. Each folder of drawings brings its own. */
export const PICTURES: Pictures = {
  ...flagPictures,
  ...iconPictures,
  ...interfacePictures,
};
