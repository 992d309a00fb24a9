import { type Furnished, scheme } from './furnished.ts';

/** It smells of buns, always. */
export const kitchen: Furnished = {
  schemes: [scheme(2, 10, 0), scheme(0, 10, 1), scheme(3, 1, 10), scheme(4, 12, 1)],
  wallpaper: ['glazedTiles', 'main'],
  floor: ['chequers', 'main'],
  things: [
    ['fridge', 'second', 0, 0],
    ['sink', 'main', 2, 0],
    ['stove', 'main', 4, 0],
    ['washer', 'second', 6, 0],
    ['crockery', 'main', 9, 0],
    ['pottedPlant', 'third', 13, 0],
    ['potRail', 'third', 3, 5],
    ['cuckooClock', 'third', 7, 3],
    ['curtainWindow', 'third', 3, 3, 1],
    ['curtainWindow', 'third', 7, 3, 1],
    ['teaTrolley', 'third', 0, 3, 1],
    ['bakingTable', 'third', 0, 6, 1],
    ['drawers', 'second', 0, 10, 1],
    ['braided', 'third', 7, 6],
    ['kitchenTable', 'third', 7, 6],
    ['heartChair', 'main', 7, 5],
    ['heartChair', 'main', 9, 5],
    ['heartChair', 'main', 6, 7, 1],
    ['pumpkinSoup', 'third', 4, 11],
    ['hedgehogMat', 'main', 5, 3],
    ['heartChair', 'main', 10, 7],
  ],
};
