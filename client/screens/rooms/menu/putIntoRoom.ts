import { RoomItemCategory } from '../../../../contract/codes/items.ts';
import type { OwnedRoomItemData } from '../OwnedRoomItemData.ts';
import { RoomItemCache } from '../RoomItemCache.ts';
import type { RoomMenuController } from './RoomMenuController.ts';

const isWallpaper = (item: OwnedRoomItemData): boolean => item.getCategory() === RoomItemCategory.WALLPAPERS;

/** What stands somewhere is taken, but one wallpaper is enough for both walls of a room. */
export function canGoIntoRoom(item: OwnedRoomItemData, menu: RoomMenuController): boolean {
  const place = item.getRoomId();
  const shown = menu.getCurrentRoomId();
  return place === null || (isWallpaper(item) && (shown === 0 || place === shown));
}

/** Puts a thing of the player's into their room. `onDone` follows at once, or when a wallpaper has got its wall. */
export function putIntoRoom(item: OwnedRoomItemData, menu: RoomMenuController, onDone?: () => void): void {
  const finish = () => {
    RoomItemCache.get().setInUse(item.getUniqueItemId(), roomId);
    onDone?.();
  };
  const roomId = menu.insertRoomItem(item.getRoomItemId(), item.getUniqueItemId(), finish);
  if (!isWallpaper(item)) finish();
}
