import type { Pictures } from './picture.ts';
import { creaturePictures } from './creatures/addresses.ts';
import { flagPictures } from './flags/addresses.ts';
import { scenePictures } from './scenes/addresses.ts';

/** Every picture that ships with the client, by its address. Each folder of drawings brings its own. */
export const PICTURES: Pictures = {
  ...creaturePictures,
  ...flagPictures,
  ...scenePictures,
};
