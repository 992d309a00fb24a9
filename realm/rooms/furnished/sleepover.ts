import { type Furnished, scheme } from './furnished.ts';

/** Four beds, and nobody asleep. */
export const sleepover: Furnished = {
  schemes: [scheme(3, 0, 1), scheme(4, 12, 8), scheme(2, 7, 10), scheme(0, 1, 5)],
  wallpaper: ['quilt', 'main'],
  floor: ['woolCarpet', 'third'],
  things: [
    ['bunkBed', 'main', 0, 0],
    ['houseBed', 'second', 0, 7],
    ['wardrobe', 'main', 6, 0],
    ['curtainWindow', 'second', 10, 3],
    ['television', 'main', 10, 0],
    ['pottedPlant', 'main', 13, 0],
    ['bunting', 'second', 2, 6, 1],
    ['spoolLamp', 'third', 0, 5],
    ['woolCloud', 'third', 7, 4],
    ['cushionPile', 'second', 8, 3],
    ['beanbag', 'main', 10, 4],
    ['bear', 'second', 6, 5],
    ['teaTable', 'third', 8, 7],
    ['pouf', 'second', 10, 8],
    ['mushroomLamp', 'second', 5, 11],
    ['guitar', 'third', 13, 3],
    ['toyChest', 'second', 0, 11, 1],
  ],
};
