import { type Furnished, scheme } from './furnished.ts';

/** A garden with walls, where it never rains. */
export const winterGarden: Furnished = {
  schemes: [scheme(1, 10, 2), scheme(8, 10, 0), scheme(4, 12, 1), scheme(2, 7, 10)],
  wallpaper: ['kiteHills', 8],
  floor: ['lawn', 'main'],
  things: [
    ['gardenDoors', 'third', 1, 0],
    ['appleTree', 'main', 11, 0],
    ['flowerBed', 'main', 7, 0],
    ['flowerBed', 'third', 9, 0],
    ['fence', 'second', 0, 12, 1],
    ['fence', 'second', 0, 10, 1],
    ['fence', 'second', 0, 8, 1],
    ['porchSwing', 'main', 0, 3, 1],
    ['sunflower', 'main', 0, 1],
    ['sunflower', 'third', 0, 2],
    ['picnicTable', 'third', 5, 4],
    ['canvasChair', 'third', 6, 3],
    ['canvasChair', 'main', 4, 5, 1],
    ['pond', 'main', 9, 8],
    ['kennel', 'third', 2, 11],
    ['cactus', 'main', 13, 4],
    ['birdHouse', 'main', 6, 11],
    ['flowerBed', 'main', 12, 12],
  ],
};
