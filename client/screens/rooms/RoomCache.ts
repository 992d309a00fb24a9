import { SystemErrorType } from '../../../contract/codes/startUp.ts';
import type { RoomThing, StoredRoom } from '../../../contract/rooms.ts';
import { pavrin } from '../../framework/pavrin.ts';
import { Lumt } from '../../framework/texts/Lumt.ts';
import { attempt } from '../../framework/util/attempt.ts';
import { handleError } from '../../framework/util/ErrorUtils.ts';
import { ClientContext } from '../../players/accounts/ClientContext.ts';
import { Room } from './Room.ts';
import { RoomItemCache } from './RoomItemCache.ts';
import { RoomItemFactory } from './RoomItemFactory.ts';
import { createRoomSnapshot } from './RoomPaintCanvas.ts';
import { createStarterRoom } from './starterRoom.ts';
import { watchGone } from './watchGone.ts';

const FAILED_LUMT = 1138;

type OnCache = (cache: RoomCache) => void;
interface Waiting {
  onSuccess: OnCache;
  onError: (() => void) | undefined;
}

/** The player's own room, as the realm has it: `RoomCache.get((cache) => show(cache.getRoom()))`. */
export class RoomCache {
  static #instance: RoomCache | undefined;
  /** Those who have asked while the room, or a change of it, is on its way. */
  static #waiting: Waiting[] = [];

  #room: Room;
  /** Saves that the realm has not answered yet. */
  #saving = 0;
  /** How many have been sent, and which of them is the room as it stands: answers may overtake each other. */
  #sent = 0;
  #standing = 0;
  /** What could not be saved. */
  #draft: string | undefined;

  private constructor(room: Room) {
    this.#room = room;
    watchGone((id, isPet) => {
      this.#room = this.#room.clone(); // a page may show the other
      this.#room.removeGone(id, isPet);
    });
  }

  /**
   * Answers once the room is there. When it can't be had the player is told, then `onError` is called, and the next who
   * asks tries anew.
   */
  static get(onSuccess: OnCache, onError?: () => void): void {
    const cache = RoomCache.#instance;
    if (cache && cache.#saving === 0) {
      onSuccess(cache);
      return;
    }
    RoomCache.#waiting.push({ onSuccess, onError });
    if (!cache && RoomCache.#waiting.length === 1) RoomCache.#load();
  }

  static #load(): void {
    const fail = (reason: string) => {
      const waiting = RoomCache.#waiting.splice(0);
      handleError(`Could not load own rooms ${reason}`);
      for (const { onError } of waiting) if (onError) attempt(onError);
    };
    const catalogue = RoomItemFactory.get().load();
    catalogue.catch(() => undefined); // looked at once the room is there
    pavrin.getGlobalPage().pipeRequest(
      'rooms.get',
      {},
      (_handle, { ri, rooms }) => {
        catalogue
          .then(() => {
            RoomCache.#instance = new RoomCache(readOwnRoom(ri, rooms));
            RoomCache.#instance.#answerAll();
          })
          .catch((error: unknown) => fail(String(error)));
      },
      (_handle, { reason = '', errorType }) => {
        fail(reason);
        return errorType !== SystemErrorType.ERROR_LOGIN_REQUIRED;
      },
    );
  }

  #answerAll(): void {
    for (const { onSuccess } of RoomCache.#waiting.splice(0)) attempt(() => onSuccess(this));
  }

  getRoom(): Room {
    return this.#room;
  }

  /**
   * Sends the room to the realm. Wherever the player is when the answer comes, it counts: only what the realm has is
   * saved, and what it refuses is a draft by the time that `onRefused` is called.
   */
  save(room: Room, onSaved: (roomId: number, saveString: string) => void, onRefused: () => void): void {
    const data = room.getSaveString();
    const finish = (draft?: string) => {
      this.#draft = draft;
      if (--this.#saving === 0) this.#answerAll();
    };
    const place = ++this.#sent;
    this.#saving++;
    pavrin.getGlobalPage().pipeRequest(
      'room.save',
      { rid: this.#room.getRoomId(), data },
      (_handle, { rid }) => {
        if (place > this.#standing) {
          this.#standing = place;
          this.#room = Room.fromJso({ id: rid, d: data });
        }
        onSaved(rid, data);
        finish();
      },
      (_handle, { isCustom, errorType, errorText }) => {
        const isLate = errorType === SystemErrorType.ERROR_REQUEST_TIMEOUT;
        if (isCustom || isLate) handleError((!isLate && errorText) || Lumt.get(FAILED_LUMT)); // the pipe tells the others
        finish(data);
        onRefused();
      },
    );
  }

  /** The room as the player wanted it when it could not be saved; whoever takes it sees to it. */
  takeDraft(): Room | null {
    const d = this.#draft;
    this.#draft = undefined;
    return d === undefined ? null : Room.fromJso({ id: this.#room.getRoomId(), d });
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
