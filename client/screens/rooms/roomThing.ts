import { ThingType } from '../../../contract/market.ts';
import type { ThingKind } from '../../players/market/kinds.ts';
import { mainMenu } from '../mainmenu/slot.ts';
import { furniturePicture } from './furniturePicture.ts';
import { furnitureTrades } from './furnitureTrades.ts';
import { RoomItemCache } from './RoomItemCache.ts';

const SIZE = 80;
const LARGE = 90;

/** Furniture as something that is shown, given and sold like other things. */
export const roomThing: ThingKind<typeof ThingType.FURNITURE> = {
  type: ThingType.FURNITURE,
  paint: (riid, isLarge) => furniturePicture(riid, isLarge ? LARGE : SIZE),
  owns: (riid) => RoomItemCache.isReady() && RoomItemCache.get().ownsItemOfType(riid),
  /** Whoever has not been at home yet finds it there. */
  receive(record) {
    if (RoomItemCache.isReady()) RoomItemCache.get().createOrUpdateOwnedRoomItemData(record);
  },
  fly: (from) => mainMenu.current?.flyRoom(from),
  trades: furnitureTrades,
};
