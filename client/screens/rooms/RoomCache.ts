import { SystemErrorType } from '../../../contract/codes/startUp.ts';
import type { RoomThing, StoredRoom } from '../../../contract/rooms.ts';
import { pavrin } from '../../framework/pavrin.ts';
import { attempt } from '../../framework/util/attempt.ts';
import { handleError } from '../../framework/util/ErrorUtils.ts';
import { ClientContext } from '../../players/accounts/ClientContext.ts';
import { Room } from './Room.ts';
import { RoomItemCache } from './RoomItemCache.ts';
import { createRoomSnapshot } from './RoomPaintCanvas.ts';
import { createStarterRoom } from './starterRoom.ts';

type OnCache = (cache: RoomCache) => void;

/** The player's own room, as it was saved last: `RoomCache.get((cache) => show(cache.getRoom()))`. */
export class RoomCache {
  static #instance: RoomCache | undefined;
  /** Those who have asked while the room is on its way. */
  static #waiting: OnCache[] = [];

  #room: Room;

  private constructor(room: Room) {
    this.#room = room;
  }

  /** Answers once the room is there. When it can't be had the player is told, and the next who asks tries anew. */
  static get(onSuccess: OnCache): void {
    if (RoomCache.#instance) {
      onSuccess(RoomCache.#instance);
      return;
    }
    RoomCache.#waiting.push(onSuccess);
    if (RoomCache.#waiting.length === 1) RoomCache.#load();
  }

  static #load(): void {
    const fail = (reason: string) => {
      RoomCache.#waiting = [];
      handleError(`Could not load own rooms ${reason}`);
    };
    pavrin.getGlobalPage().pipeRequest(
      'rooms.get',
      {},
      (_handle, { ri, rooms }) => {
        let room: Room;
        try {
          room = readOwnRoom(ri, rooms);
        } catch (error) {
          fail(String(error));
          return;
        }
        const cache = (RoomCache.#instance = new RoomCache(room));
        for (const onSuccess of RoomCache.#waiting.splice(0)) attempt(() => onSuccess(cache));
      },
      (_handle, { reason = '', errorType }) => {
        fail(reason);
        return errorType !== SystemErrorType.ERROR_LOGIN_REQUIRED;
      },
    );
  }

  getRoom(): Room {
    return this.#room;
  }

  /** Keeps the room as it is now. */
  setRoom(room: Room): void {
    this.#room = room.clone();
  }

  /** Paints the room as a picture to keep, with nobody in it; null when a thing in it can't be had. */
  createRoomSnapshotCanvasAsync(onFinished: (canvas: HTMLCanvasElement | null) => void): void {
    createRoomSnapshot(this.#room, {}, onFinished);
  }
}

/** The first of the stored rooms; whoever has none gets one made of what they own. */
function readOwnRoom(things: readonly RoomThing[], [stored]: readonly StoredRoom[]): Room {
  if (!RoomItemCache.isReady()) RoomItemCache.init(things);
  else for (const thing of things) RoomItemCache.get().createOrUpdateOwnedRoomItemData(thing);
  const room = stored?.d
    ? Room.fromJso(stored)
    : createStarterRoom(true, ClientContext.get().getAccountId(), stored?.id);
  room.setAllItemsInUse(true);
  return room;
}
