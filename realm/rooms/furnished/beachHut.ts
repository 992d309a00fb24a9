import { type Furnished, scheme } from './furnished.ts';

/** One more day of summer, every day. */
export const beachHut: Furnished = {
  schemes: [scheme(0, 10, 2), scheme(8, 10, 1), scheme(3, 10, 7), scheme(2, 7, 3)],
  wallpaper: ['reef', 'third'],
  floor: ['beach', 'main'],
  things: [
    ['boatBed', 'main', 0, 1],
    ['lemonadeStand', 'main', 7, 0],
    ['treasureMap', 'main', 11, 4],
    ['drawers', 'second', 11, 0],
    ['canvasChair', 'third', 5, 5],
    ['canvasChair', 'main', 7, 5],
    ['stumpTable', 'main', 9, 4],
    ['hammock', 'third', 0, 7, 1],
    ['buttonWindow', 'second', 7, 3, 1],
    ['sandpit', 'third', 8, 9],
    ['duckBasket', 'main', 4, 11],
    ['beanbag', 'third', 11, 6],
    ['cactus', 'third', 0, 5],
    ['cactus', 'main', 0, 13],
    ['guitar', 'second', 13, 2],
  ],
};
