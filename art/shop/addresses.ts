/*
 * Lists the shop's pictures by address, each with its size and a `draw` function. The addresses of
 * collections, stamps and rails are built from the keys or places in their lists, so a new entry
 * there brings a new picture here. Rails count from 1, and swatches and stamps are drawn only on
 * demand.
 */
import type { Pictures } from '../picture.ts';
import { chosenFrame, collection, COLLECTIONS, SWATCH } from './collections.ts';
import { HANDLE, handle } from './handle.ts';
import { MINE, ownedStamp, STAMP } from './ownedStamp.ts';
import { RAIL, rail, RAILS } from './rail.ts';

export const shopPictures: Pictures = {
  ...Object.fromEntries(
    Object.entries(COLLECTIONS).map(([name, look]) => [
      `shop/img/collections/collection_icon_${name}.png`,
      { ...SWATCH, draw: () => collection(look) },
    ]),
  ),
  'shop/img/collection_selected_w768.png': { ...SWATCH, draw: () => chosenFrame },
  ...Object.fromEntries(
    Object.entries(MINE).map(([language, word]) => [
      `shop/img/owned_stamp_${language}.png`,
      { ...STAMP, draw: () => ownedStamp(word) },
    ]),
  ),
  ...Object.fromEntries(
    RAILS.map((colours, i) => [`shop/img/rail${i + 1}.png`, { ...RAIL, draw: () => rail(colours) }]),
  ),
  'shop/img/handle.png': { ...HANDLE, draw: () => handle },
};
