import type { RoomItemCategory } from '../../../contract/codes/items.ts';
import type { RoomThing } from '../../../contract/rooms.ts';
import { pavrin } from '../../framework/pavrin.ts';
import { handleError } from '../../framework/util/ErrorUtils.ts';
import { OwnedRoomItemData } from './OwnedRoomItemData.ts';

/**
 * The furniture that the player owns. It is there once the own room has been loaded; whoever may come earlier asks
 * `isReady`. What is bought, won or given enters by `createOrUpdateOwnedRoomItemData`.
 */
export class RoomItemCache {
  static #instance: RoomItemCache | undefined;

  readonly #owned = new Map<number, OwnedRoomItemData>();
  /** In the order in which lists show them. */
  readonly #byCategory = new Map<RoomItemCategory, OwnedRoomItemData[]>();
  /** Everything that the player has owned since the start, by its riid. */
  readonly #ownedTypes = new Set<number>();

  static init(records: readonly RoomThing[]): void {
    if (RoomItemCache.#instance) throw new Error('RoomItemCache has already been inited');
    RoomItemCache.#instance = new RoomItemCache(records);
  }

  static get(): RoomItemCache {
    if (!RoomItemCache.#instance) throw new Error('RoomItemCache has not been inited');
    return RoomItemCache.#instance;
  }

  static isReady(): boolean {
    return RoomItemCache.#instance !== undefined;
  }

  private constructor(records: readonly RoomThing[]) {
    for (const record of records) {
      const item = new OwnedRoomItemData(record);
      this.#listOf(item.getCategory()).push(item);
      this.#file(item);
    }
  }

  // What the player owns

  getAllItemsInCategory(category: RoomItemCategory): readonly OwnedRoomItemData[] {
    return this.#byCategory.get(category) ?? [];
  }

  /** All copies of one thing, the oldest first. */
  getAllOwnedItemsOfRoomItemId(riid: number): OwnedRoomItemData[] {
    const copies = [...this.#owned.values()].filter((item) => item.getRoomItemId() === riid);
    return copies.sort((a, b) => a.getUniqueItemId() - b.getUniqueItemId());
  }

  /** Also true of what was owned a moment ago. */
  ownsItemOfType(riid: number): boolean {
    return this.#ownedTypes.has(riid);
  }

  getUnseenOwnedItemsForCategory(category: RoomItemCategory): number {
    return this.getAllItemsInCategory(category).filter((item) => item.isNew()).length;
  }

  /** Takes something that has just come to the player; a newer record of a known thing changes only that record. */
  createOrUpdateOwnedRoomItemData(record: RoomThing): OwnedRoomItemData {
    const known = this.#owned.get(record.a);
    if (known) {
      known.updateData(record);
      return known;
    }
    const item = new OwnedRoomItemData(record);
    item.setIsNew(true);
    this.#listOf(item.getCategory()).unshift(item);
    this.#file(item);
    return item;
  }

  // The marks of a thing; false, or nothing, where the player doesn't own it

  /** Null for no room, 0 for one that was never saved. */
  setInUse(uriid: number, roomId: number | null): boolean {
    const item = this.#owned.get(uriid);
    item?.setInUse(roomId);
    return item !== undefined;
  }

  setNotForSale(uriid: number): void {
    this.#owned.get(uriid)?.setIsForSale(false);
  }

  // Parting from it

  /** It was sold or thrown away. */
  doRemoveRoomItemData(uriid: number, category: RoomItemCategory): void {
    const items = this.#listOf(category);
    const at = items.findIndex((item) => item.getUniqueItemId() === uriid);
    if (at >= 0) items.splice(at, 1);
    this.#owned.delete(uriid);
  }

  /** Throws it away. */
  removeRoomItemData(item: OwnedRoomItemData, onSuccess?: () => void): void {
    item.setIsDeletedState(true);
    const uriid = item.getUniqueItemId();
    pavrin.getGlobalPage().pipeRequest(
      'room.item.delete',
      { uriid },
      () => {
        this.doRemoveRoomItemData(uriid, item.getCategory());
        onSuccess?.();
      },
      () => {
        item.setIsDeletedState(false);
        handleError('Unable to delete item');
      },
    );
  }

  #file(item: OwnedRoomItemData): void {
    this.#owned.set(item.getUniqueItemId(), item);
    this.#ownedTypes.add(item.getRoomItemId());
  }

  #listOf(category: RoomItemCategory): OwnedRoomItemData[] {
    const items = this.#byCategory.get(category) ?? [];
    this.#byCategory.set(category, items);
    return items;
  }
}
