import type { Store } from '../../store.ts';
import { HOMES } from './homes.ts';
import type { RoomName, RoomPhotoName } from './roomPhoto.ts';

interface Home {
  roomId: number;
  photo: RoomPhotoName;
}

/** A picture of the room in which one of the realm's own players lives from the beginning. */
export function photoOfHome(store: Store, owner: number): Home | undefined {
  const home = store.row<{ id: number; name: string }>(
    'select rooms.id, name from rooms join accounts on accounts.id = owner where owner = ?',
    owner,
  );
  for (const [room, people] of Object.entries(HOMES) as [RoomName, (typeof HOMES)[RoomName]][]) {
    const [, colours] = people.find(([name]) => name === home?.name) ?? [];
    if (home && colours !== undefined) return { roomId: home.id, photo: `room ${room} ${colours}` };
  }
  return undefined;
}
