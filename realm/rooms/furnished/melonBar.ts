import { type Furnished, scheme } from './furnished.ts';

/** All that is cold and sweet. */
export const melonBar: Furnished = {
  schemes: [scheme(0, 5, 10), scheme(1, 7, 10), scheme(12, 2, 10), scheme(7, 4, 10)],
  wallpaper: ['panelling', 'third'],
  floor: ['chequers', 'second'],
  things: [
    ['lemonadeStand', 'main', 1, 0],
    ['fridge', 'third', 5, 0],
    ['jukebox', 'main', 8, 0],
    ['gardenDoors', 'second', 5, 0, 1],
    ['sunflower', 'main', 0, 3],
    ['sunflower', 'second', 0, 12],
    ['bunting', 'main', 7, 6],
    ['melonCouch', 'main', 10, 0],
    ['melonTable', 'main', 5, 4],
    ['flowerChair', 'main', 6, 3],
    ['flowerChair', 'second', 4, 5, 1],
    ['melonTable', 'main', 9, 6],
    ['flowerChair', 'second', 10, 5],
    ['flowerChair', 'main', 8, 7, 1],
    ['rainbowRug', 'main', 4, 10],
    ['cactus', 'main', 13, 4],
    ['teaTrolley', 'second', 1, 11, 1],
  ],
};
