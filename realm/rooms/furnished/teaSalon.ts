import { type Furnished, scheme } from './furnished.ts';

/** Whoever comes in gets a cup, or sits in one. */
export const teaSalon: Furnished = {
  schemes: [scheme(12, 4, 1), scheme(2, 7, 10), scheme(8, 0, 10), scheme(5, 12, 10)],
  wallpaper: ['heartStripe', 'main'],
  floor: ['herringbone', 11],
  things: [
    ['crockery', 'main', 0, 0],
    ['teaTrolley', 'second', 4, 0],
    ['cuckooClock', 'second', 4, 3],
    ['sofa', 'main', 7, 0],
    ['foxPortrait', 'main', 8, 4],
    ['floorLamp', 'second', 11, 0],
    ['leafBasket', 'main', 13, 0],
    ['curtainWindow', 'main', 11, 3],
    ['gramophone', 'second', 0, 2],
    ['curtainWindow', 'main', 3, 3, 1],
    ['piano', 'second', 0, 4, 1],
    ['hareChair', 'main', 0, 9, 1],
    ['houseShelf', 'main', 0, 12, 1],
    ['fringed', 'main', 5, 4],
    ['teaTable', 'third', 6, 4],
    ['teacupChair', 'second', 9, 3],
    ['teacupChair', 'main', 3, 7, 1],
    ['kitchenTable', 'second', 7, 9],
    ['heartChair', 'main', 8, 8],
    ['heartChair', 'second', 6, 10, 1],
  ],
};
