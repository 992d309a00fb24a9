import { type Furnished, scheme } from './furnished.ts';

/** Snow outside, wool inside. */
export const winterCabin: Furnished = {
  schemes: [scheme(0, 10, 3), scheme(2, 10, 0), scheme(4, 12, 8), scheme(5, 10, 0)],
  wallpaper: ['winterVillage', 'third'],
  floor: ['planks', 'main'],
  things: [
    ['knittedFir', 'main', 0, 0],
    ['parcels', 'main', 2, 0],
    ['parcels', 'third', 0, 2, 1],
    ['sledgeCouch', 'main', 5, 0],
    ['frostWindow', 'second', 9, 3],
    ['winterWreath', 'main', 6, 4],
    ['sledgeShelf', 'main', 11, 0],
    ['snowman', 'main', 13, 0],
    ['frostWindow', 'second', 4, 3, 1],
    ['winterWreath', 'main', 8, 4, 1],
    ['patchworkBed', 'main', 0, 8],
    ['floorLamp', 'second', 0, 7],
    ['patchworkRug', 'main', 5, 3],
    ['kotatsu', 'third', 6, 4],
    ['mittenChair', 'main', 10, 4],
    ['woolBasket', 'main', 9, 3],
    ['coatTree', 'third', 0, 12],
    ['cushionPile', 'third', 5, 7],
    ['buttonTrain', 'main', 7, 10],
  ],
};
