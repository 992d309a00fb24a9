import { type RoomItemCategory, RoomItemType } from '../../../contract/codes/items.ts';
import type { RoomThing } from '../../../contract/rooms.ts';

/** One piece of furniture that the player owns. */
export class OwnedRoomItemData {
  #data: RoomThing;
  #isNew: boolean;
  #isDeleted = false;
  #isForSale: boolean;
  /** The room that it stands in, 0 for one that was never saved, null for none. */
  #roomId: number | null = null;

  constructor(record: RoomThing) {
    this.#data = record;
    this.#isNew = record.g ?? false;
    this.#isForSale = record.isForSale ?? false;
  }

  /** Takes a newer record; what this client knows of the thing stays. */
  updateData(record: RoomThing): void {
    this.#data = record;
  }

  getUniqueItemId(): number {
    return this.#data.a;
  }

  /** What it is. */
  getRoomItemId(): number {
    return this.#data.b;
  }

  getCategory(): RoomItemCategory {
    return this.#data.f;
  }

  /** 0 where it came from none. */
  getItemCollectionId(): number {
    return this.#data.e ?? 0;
  }

  isSapphireItem(): boolean {
    return this.#data.c ?? false;
  }

  isNew(): boolean {
    return this.#isNew;
  }

  setIsNew(isNew: boolean): void {
    this.#isNew = isNew;
  }

  /** While it is being thrown away. */
  getIsDeletedState(): boolean {
    return this.#isDeleted;
  }

  setIsDeletedState(isDeleted: boolean): void {
    this.#isDeleted = isDeleted;
  }

  isForSale(): boolean {
    return this.#isForSale;
  }

  setIsForSale(isForSale: boolean): void {
    this.#isForSale = isForSale;
  }

  getRoomId(): number | null {
    return this.#roomId;
  }

  setInUse(roomId: number | null): void {
    this.#roomId = roomId;
  }

  // What lists ask of everything that they show

  getSlistId(): number {
    return this.#data.a;
  }

  getItemType(): typeof RoomItemType.OWNED_ITEM {
    return RoomItemType.OWNED_ITEM;
  }

  isShopItem(): boolean {
    return false;
  }

  isWardrobeItem(): boolean {
    return true;
  }

  isPose(): boolean {
    return false;
  }
}
