import { type Furnished, scheme } from './furnished.ts';

/** Under the birches, with a roof for bad weather. */
export const forestDen: Furnished = {
  schemes: [scheme(5, 7, 1), scheme(2, 0, 7), scheme(7, 2, 0), scheme(4, 5, 1)],
  wallpaper: ['birches', 'main'],
  floor: ['autumnLeaves', 'second'],
  things: [
    ['tent', 'main', 0, 0],
    ['hammock', 'main', 4, 0],
    ['birdHouse', 'second', 9, 0],
    ['mushroomLamp', 'second', 10, 1],
    ['cottageDoor', 'main', 11, 0],
    ['stumpTable', 'second', 5, 5],
    ['beanbag', 'second', 3, 5],
    ['pouf', 'main', 7, 7],
    ['beanbag', 'main', 8, 4],
    ['mushroomLamp', 'second', 0, 4],
    ['kennel', 'second', 0, 6, 1],
    ['woolBasket', 'main', 0, 9],
    ['bear', 'second', 0, 10],
    ['pumpkin', 'second', 1, 12],
    ['pumpkin', 'third', 2, 13],
    ['pumpkin', 'second', 0, 13],
    ['hedgehogMat', 'third', 6, 10],
    ['hedgehogMat', 'third', 9, 9],
    ['eggNest', 'second', 13, 5],
    ['flowerBed', 'second', 12, 9],
  ],
};
