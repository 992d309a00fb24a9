import { type Furnished, scheme } from './furnished.ts';

/** Ready for take-off after breakfast. */
export const rocketRoom: Furnished = {
  schemes: [scheme(3, 1, 10), scheme(2, 8, 1), scheme(4, 12, 1), scheme(3, 0, 10)],
  wallpaper: ['constellations', 'main'],
  floor: ['woolCarpet', 'main'],
  things: [
    ['spaceHatch', 'second', 4, 3],
    ['spaceHatch', 'second', 8, 4],
    ['spaceHatch', 'second', 7, 4, 1],
    ['photoString', 'second', 2, 5, 1],
    ['moonBed', 'main', 0, 1],
    ['sewingDesk', 'main', 7, 0],
    ['swivelChair', 'second', 8, 2],
    ['arcade', 'second', 11, 0],
    ['television', 'third', 0, 6, 1],
    ['arcade', 'main', 0, 10, 1],
    ['woolCloud', 'third', 5, 6],
    ['beanbag', 'second', 4, 7],
    ['beanbag', 'third', 7, 6],
    ['moonLamp', 'second', 0, 5],
    ['moonLamp', 'third', 10, 0],
    ['rockingSheep', 'third', 10, 9],
    ['guitar', 'second', 13, 0],
  ],
};
