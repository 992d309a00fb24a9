import type { Advert } from '../../../contract/items.ts';
import { pavrin } from '../../framework/pavrin.ts';
import { late } from '../../framework/start/late.ts';
import { ads } from '../../screens/ads/slot.ts';
import { ALL, type ItemCollection } from './ItemCollection.ts';

/** The shop to which an advert leads. */
export type AdvertShop = 'clothes' | 'rooms';

const open = late(
  () => import('./advert/CollectionAdOverlayController.ts'),
  ({ CollectionAdOverlayController }, advert: Advert, shop?: AdvertShop) => {
    new CollectionAdOverlayController(advert, shop);
  },
);

/** The collection whose advert was just seen elsewhere: the shop doesn't show it again. */
let lastSeen: number | undefined;

/** A collection was pressed outside the shops. Its advert leads into the one that has it. */
export function openAdvert(colId: number, shop: AdvertShop): void {
  pavrin.getGlobalPage().pipeRequest('item.collection.view', { colId, views: 0, d: true }, (_handle, advert) => {
    if (!advert.backgroundImage) return;
    lastSeen = colId;
    open(advert, shop);
  });
}

/** A collection was chosen in one of the shops. Some greet with a picture. */
export function greetFrom(collection: ItemCollection): void {
  const colId = collection.getId();
  if (colId <= ALL) return;
  collection.trackCollectionView();
  if (lastSeen === colId) {
    lastSeen = undefined;
    return;
  }
  if (ads.current?.isAdKivoActive()) return;
  pavrin.getGlobalPage().pipeRequest(
    'item.collection.view',
    { colId, views: collection.getViews() },
    (_handle, advert) => {
      if (advert.backgroundImage) open(advert);
      collection.incViews();
    },
    () => true, // nobody misses a greeting
  );
}
