import { type Furnished, scheme } from './furnished.ts';

/** Nobody has ever been bored here. */
export const playroom: Furnished = {
  schemes: [scheme(1, 0, 2), scheme(4, 12, 8), scheme(7, 2, 10), scheme(3, 0, 1)],
  wallpaper: ['quilt', 'main'],
  floor: ['puzzleMat', 'main'],
  things: [
    ['puppetTheatre', 'second', 1, 0],
    ['toyChest', 'main', 5, 0],
    ['bookcase', 'third', 9, 0],
    ['toyBox', 'second', 12, 0],
    ['dragonHead', 'third', 5, 4],
    ['bunting', 'second', 3, 6, 1],
    ['giraffeRule', 'main', 1, 0, 1],
    ['tent', 'third', 0, 3, 1],
    ['cushionPile', 'main', 0, 7],
    ['swing', 'main', 0, 9, 1],
    ['toyTown', 'third', 6, 4],
    ['buttonTrain', 'main', 7, 5],
    ['bear', 'main', 4, 3],
    ['rockingSheep', 'second', 12, 5],
    ['hopscotch', 'second', 5, 11],
    ['beanbag', 'third', 10, 8],
    ['daisy', 'main', 4, 8],
  ],
};
