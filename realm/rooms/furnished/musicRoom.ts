import { type Furnished, scheme } from './furnished.ts';

/** A band lives here, or one person with many evenings. */
export const musicRoom: Furnished = {
  schemes: [scheme(0, 10, 1), scheme(4, 12, 2), scheme(8, 10, 7), scheme(5, 10, 1)],
  wallpaper: ['heartStripe', 'second'],
  floor: ['herringbone', 11],
  things: [
    ['patchworkRug', 'main', 4, 4],
    ['runner', 'main', 4, 12],
    ['bunting', 'main', 5, 6],
    ['buttonWindow', 'third', 9, 3],
    ['photoString', 'main', 5, 5, 1],
    ['sunMirror', 'third', 1, 4, 1],
    ['piano', 'main', 1, 0],
    ['jukebox', 'third', 5, 0],
    ['television', 'second', 9, 0],
    ['pottedPlant', 'main', 13, 0],
    ['guitar', 'third', 0, 4],
    ['guitar', 'main', 0, 5],
    ['sofa', 'main', 0, 7, 1],
    ['gramophone', 'third', 0, 12],
    ['drums', 'main', 5, 5],
    ['pouf', 'third', 9, 5],
    ['pouf', 'main', 9, 7],
    ['beanbag', 'second', 11, 4],
    ['drumTable', 'third', 4, 9],
    ['floorLamp', 'third', 0, 11],
  ],
};
