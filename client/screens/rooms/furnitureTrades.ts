/*
 * Describes to the market how furniture is listed, pictured, bought and taken back, leaving the
 * work to the room's own modules.
 */
import type { OfferedFurniture } from '../../../contract/roomShop.ts';
import type { ThingTrades } from '../../players/market/kinds.ts';
import { buyFurniture } from './buyFurniture.ts';
import { furniturePicture } from './furniturePicture.ts';
import { RoomItemCache } from './RoomItemCache.ts';

/** How players sell furniture to each other. */
export const furnitureTrades: ThingTrades = {
  icon: 'room',
  name: 2478,
  list: 'room.shop.2ndhand.get.from',
  takeBack: 'room.item.cancelsale',
  paintOffer: ({ a: riid }: OfferedFurniture) => furniturePicture(riid, 80),
  buy: (offer: OfferedFurniture, outcome) => buyFurniture(offer, offer.b, outcome),
  // While the cache is not ready the call does nothing, so `get` is not reached too early.
  setNotForSale(uriid) {
    if (RoomItemCache.isReady()) RoomItemCache.get().setNotForSale(uriid);
  },
};
