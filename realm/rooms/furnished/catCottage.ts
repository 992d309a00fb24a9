import { type Furnished, scheme } from './furnished.ts';

/** It belongs to the cat; somebody else may live here as well. */
export const catCottage: Furnished = {
  schemes: [scheme(7, 2, 10), scheme(12, 4, 1), scheme(10, 0, 2), scheme(1, 3, 10)],
  wallpaper: ['panelling', 'second'],
  floor: ['planks', 'main'],
  things: [
    ['catBed', 'main', 0, 1],
    ['catWindow', 'second', 6, 3],
    ['cottageDoor', 'second', 11, 0],
    ['drawers', 'main', 7, 0],
    ['foxPortrait', 'second', 2, 4],
    ['catWindow', 'second', 5, 3, 1],
    ['cottageCouch', 'second', 0, 6, 1],
    ['spoolLamp', 'main', 0, 5],
    ['yarnBasket', 'main', 0, 10],
    ['mouseDoor', 'second', 12, 0, 1],
    ['braided', 'main', 4, 6],
    ['tortoiseTable', 'second', 4, 6],
    ['cushionPile', 'main', 8, 4],
    ['cushionPile', 'second', 10, 5],
    ['woolBasket', 'second', 6, 0],
    ['rockingChair', 'second', 8, 7],
    ['daisy', 'main', 7, 11],
    ['leafBasket', 'second', 13, 4],
  ],
};
