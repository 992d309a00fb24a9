import { type Furnished, scheme } from './furnished.ts';

/** Half of what one sees here isn't finished yet. */
export const sewingRoom: Furnished = {
  schemes: [scheme(0, 1, 2), scheme(4, 12, 8), scheme(5, 10, 4), scheme(7, 10, 3)],
  wallpaper: ['chalkBricks', 'second'],
  floor: ['planks', 'second'],
  things: [
    ['sewingDesk', 'main', 1, 0],
    ['drawers', 'third', 5, 0],
    ['drawers', 'main', 8, 0],
    ['wardrobe', 'third', 11, 0],
    ['spoolShelf', 'main', 5, 4],
    ['embroidery', 'main', 2, 4],
    ['embroidery', 'third', 9, 5],
    ['swivelChair', 'third', 2, 2],
    ['curtainWindow', 'main', 3, 3, 1],
    ['bookLedge', 'third', 7, 3, 1],
    ['pegs', 'main', 10, 4, 1],
    ['sofa', 'third', 0, 2, 1],
    ['yarnBasket', 'main', 0, 7],
    ['woolBasket', 'third', 0, 8],
    ['houseShelf', 'second', 0, 10, 1],
    ['patchworkRug', 'main', 5, 5],
    ['craftTable', 'main', 5, 6],
    ['pouf', 'third', 6, 5],
    ['pouf', 'main', 4, 7],
    ['spoolTable', 'third', 10, 6],
    ['cushionPile', 'main', 9, 5],
    ['spoolLamp', 'third', 13, 4],
    ['bear', 'second', 4, 12],
  ],
};
