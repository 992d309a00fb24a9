/*
 * Puts shop and wardrobe within reach of other screens: the slot is filled before login, while the
 * code of each page is imported by its own loader.
 */
import type { Feature, Initialised } from '../../framework/start/Feature.ts';
import { openAdvert } from '../../players/items/openAdvert.ts';
import { dressUpPage, shop as slot } from './slot.ts';

const doors: Initialised = {
  init(onSuccess) {
    slot.current = {
      // Asked anew at each call; with neither page open the answer is false.
      purchaseBoxContainsItems: () => dressUpPage.current?.purchaseBoxContainsItems() ?? false,
      openCollection: (collectionId, isForRooms) => openAdvert(collectionId, isForRooms ? 'rooms' : 'clothes'),
    };
    onSuccess();
  },
};

export const shop: Feature = {
  beforeLogin: { Shop: doors },
  pages: {
    shop: { load: () => import('./page/startShop.ts') },
    wardrobe: { load: () => import('./page/startWardrobe.ts') },
  },
};
