import { RNG } from '../../../contract/RNG.ts';
import { ROOM_SIZE } from '../../../contract/roomString.ts';
import { DisplayGroup } from './RoomItem.ts';
import { RoomItemCache } from './RoomItemCache.ts';
import { Room } from './Room.ts';
import { RoomPlacedItem } from './RoomPlacedItem.ts';

const WALLPAPER = 46;
const FLOOR = 28;
const WINDOW = 58;
const CLOCK = 53;
const SOFA = 352;
const STORAGE = 353;
const CHAIR = 65;
const PLANT = 351;

const PLANT_TRIES = 100;

/**
 * The room that everybody has until they save one. Its numbers are drawn in this order for all of it, also for what is
 * missing: so it looks the same in every client, for the seed is its owner's account id. The player's own is made of
 * what they own; `createStarterRoom(false, id)` only shows one.
 */
export function createStarterRoom(forLoggedInUser: boolean, seed: number, roomId = 0): Room {
  const rng = new RNG(seed);
  const placed: RoomPlacedItem[] = [];
  const place = (riid: number, x: number, y: number, angle: number, copy = 0) => {
    const item = make(forLoggedInUser, riid, copy, [x, y, angle]);
    if (item) placed.push(item);
  };

  const clockWall = rng.nextRange(0, 2);
  place(WINDOW, rng.nextRange(3, 8), 2, 1 - clockWall);
  place(CLOCK, rng.nextRange(3, 8), 3, clockWall);

  const sofaAlongY = rng.nextRange(0, 2) === 1;
  if (sofaAlongY) {
    place(SOFA, rng.nextRange(0, 2), rng.nextRange(2, 9), 0);
    place(STORAGE, rng.nextRange(5, 11), 0, 1);
    place(CHAIR, rng.nextRange(1, 4), 0, 0, 1);
  } else {
    place(SOFA, rng.nextRange(2, 9), rng.nextRange(0, 2), 1);
    place(STORAGE, 0, rng.nextRange(5, 11), 0);
    place(CHAIR, 0, rng.nextRange(1, 4), 1, 1);
  }

  const isTaken = (x: number, y: number) =>
    placed.some((item) => item.getDisplayGroup() === DisplayGroup.FLOOR && item.isItemHere(x, y));
  for (let tries = 0; tries < PLANT_TRIES; tries++) {
    const [x, y] = [rng.nextRange(0, ROOM_SIZE[0]), rng.nextRange(0, ROOM_SIZE[1])];
    if (isTaken(x, y)) continue;
    place(PLANT, x, y, rng.nextRange(0, 2));
    break;
  }

  const wallpaper = make(forLoggedInUser, WALLPAPER);
  const coverings = [wallpaper, wallpaper, make(forLoggedInUser, FLOOR)];
  return new Room(roomId, [...ROOM_SIZE], coverings, placed);
}

/** Null where the player doesn't own so many copies. */
function make(isOwn: boolean, riid: number, copy = 0, [x, y, angle]: readonly number[] = []): RoomPlacedItem | null {
  const owned = isOwn ? RoomItemCache.get().getAllOwnedItemsOfRoomItemId(riid)[copy] : undefined;
  return isOwn && !owned ? null : new RoomPlacedItem(riid, x, y, angle, owned?.getUniqueItemId());
}
