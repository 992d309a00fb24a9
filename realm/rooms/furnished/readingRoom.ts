import { type Furnished, scheme } from './furnished.ts';

/** For somebody who reads until the lamp is hot. */
export const readingRoom: Furnished = {
  schemes: [scheme(2, 7, 10), scheme(3, 1, 10), scheme(4, 12, 1), scheme(5, 7, 10)],
  wallpaper: ['sprigs', 'main'],
  floor: ['planks', 7],
  things: [
    ['fringed', 'main', 4, 3],
    ['runner', 'second', 7, 11],
    ['curtainWindow', 'second', 9, 3],
    ['foxPortrait', 'main', 6, 3],
    ['catWindow', 'second', 5, 3, 1],
    ['buttonClock', 'third', 2, 5, 1],
    ['bookcase', 'main', 0, 0],
    ['bookcase', 'main', 3, 0],
    ['woolBasket', 'main', 6, 0],
    ['drawers', 'third', 9, 0],
    ['pottedPlant', 'second', 13, 0],
    ['sofa', 'main', 0, 4, 1],
    ['floorLamp', 'second', 0, 8],
    ['houseShelf', 'second', 0, 10, 1],
    ['teaTable', 'third', 5, 4],
    ['armchair', 'second', 9, 4],
    ['pouf', 'main', 7, 6],
    ['cushionPile', 'second', 1, 13],
    ['leafBasket', 'main', 0, 13],
    ['rockingChair', 'main', 12, 9],
    ['moonLamp', 'third', 13, 7],
    ['bear', 'second', 3, 9],
  ],
};
