import type { StoredRoom } from '../../../../contract/rooms.ts';
import { $new, type ElementSet } from '../../../framework/dom/ElementSet.ts';
import { ClientContext } from '../../../players/accounts/ClientContext.ts';
import { Room } from '../../rooms/Room.ts';
import { RoomEditor } from '../../rooms/RoomEditor.ts';
import { RoomItemFactory } from '../../rooms/RoomItemFactory.ts';
import { createStarterRoom } from '../../rooms/starterRoom.ts';

/** The room that everybody starts with, where there is no other or it can't be read. */
function read(stored: StoredRoom | undefined): Room {
  try {
    if (stored?.d) return Room.fromJso(stored);
  } catch (error) {
    console.warn('The room behind the wardrobe cannot be read:', error);
  }
  return createStarterRoom(false, ClientContext.get().getAccountId());
}

/** Shows walls, floor and carpets of a room behind everything else. Without the catalogue of furniture the sky stays there. */
export async function showRoomBehind($place: ElementSet, stored?: StoredRoom): Promise<void> {
  await RoomItemFactory.get().load();
  if (!$place.isInDom()) return;
  const canvas = document.createElement('canvas');
  $place.prepend($new('div', 'dressUp-room').append($new('div').append(canvas)));
  canvas.className = 'roomCanvas';
  new RoomEditor(read(stored), { canvas, isBackground: true });
}
