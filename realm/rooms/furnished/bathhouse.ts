import { type Furnished, scheme } from './furnished.ts';

/** Where one goes for a minute and stays for an hour. */
export const bathhouse: Furnished = {
  schemes: [scheme(2, 10, 1), scheme(4, 12, 10), scheme(8, 10, 0), scheme(3, 1, 10)],
  wallpaper: ['glazedTiles', 'main'],
  floor: ['flowerTiles', 'main'],
  things: [
    ['tub', 'main', 1, 1],
    ['washstand', 'main', 6, 0],
    ['drawers', 'second', 9, 0],
    ['mirror', 'main', 12, 3],
    ['pottedPlant', 'third', 13, 0],
    ['buttonWindow', 'second', 2, 4],
    ['toilet', 'main', 12, 1],
    ['shower', 'main', 0, 4],
    ['washer', 'second', 0, 7, 1],
    ['duckBasket', 'main', 0, 10, 1],
    ['towelLadder', 'third', 0, 12, 1],
    ['sunMirror', 'third', 7, 4, 1],
    ['daisy', 'third', 5, 4],
    ['woolCloud', 'main', 6, 7],
    ['hedgehogMat', 'main', 10, 4],
    ['spoolTable', 'second', 10, 8],
    ['leafBasket', 'main', 4, 12],
  ],
};
