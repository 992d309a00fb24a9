import { MainMenuPage } from '../../../contract/codes/chat.ts';
import { readRoomString, type RoomLayout, writeRoomString } from '../../../contract/roomString.ts';
import { showAlert } from '../../framework/dialogs/showAlert.ts';
import { Lumt } from '../../framework/texts/Lumt.ts';
import { mainMenu } from '../mainmenu/slot.ts';
import { getFrontItem, sortByUniqueId, sortIntoDrawOrder } from './drawOrder.ts';
import { type Point, Wall } from './grid.ts';
import type { Placed } from './Placed.ts';
import { DisplayGroup, type RoomItem } from './RoomItem.ts';
import { RoomPlacedItem } from './RoomPlacedItem.ts';
import type { RoomPlacedAvatar } from './RoomPlacedAvatar.ts';

/** Places of the coverings. */
export const Covering = { RIGHT_WALL: Wall.RIGHT, LEFT_WALL: Wall.LEFT, FLOOR: 2 } as const;

const TOO_CLOSE_LUMT = 2733;

/** Anywhere on the floor is good enough; these stay near the middle of the picture. */
const RANDOM_TRIES = 99;
const CENTRAL_TRIES = 49;
const CENTRAL = 7;

/**
 * A furnished room. Things on the floor, on the walls and carpets are three lists, each in the order in which it is
 * painted; in each a cell belongs to one thing at most.
 */
export class Room {
  #roomId: number;
  readonly #size: RoomLayout['size'];
  readonly #coverings: (RoomPlacedItem | null)[];
  #floor: RoomPlacedItem[] = [];
  #wall: RoomPlacedItem[] = [];
  #carpets: RoomPlacedItem[] = [];

  /** The id is 0 while the room has never been saved. */
  constructor(
    roomId: number,
    size: RoomLayout['size'],
    coverings: (RoomPlacedItem | null)[],
    placedItems: readonly RoomPlacedItem[] = [],
  ) {
    this.#roomId = roomId;
    this.#size = size;
    this.#coverings = coverings;
    for (const item of placedItems) {
      const group = this.#groupOf(item);
      if (group) group.push(item);
      else console.error(`Item riid=${item.toString()} has illegal display group id: ${item.getDisplayGroup()}`);
    }
    this.#sortItemsIntoDraworder();
  }

  /** Reads a stored room. Fails where one of its things is unknown, so that nobody saves it without that thing. */
  static fromJso({ id, d }: { id: number; d: string }): Room {
    const { things, coverings, size } = readRoomString(d);
    const known = new Set<number>();
    const placed: RoomPlacedItem[] = [];
    for (const part of things) {
      const item = RoomPlacedItem.fromSavePart(part);
      const key = item.isPetItem() ? -item.getUniqueId() : item.getUniqueId();
      if (known.has(key)) console.warn(`Ignored duplicated item uriid: ${key}`);
      else placed.push(item);
      known.add(key);
    }
    return new Room(
      id,
      size,
      coverings.map((part) => part && RoomPlacedItem.fromSavePart(part)),
      placed,
    );
  }

  getSaveString(): string {
    return writeRoomString({
      things: this.getPlacedItems().map((item) => item.getSavePart()),
      coverings: this.#coverings.map((item) => item?.getSavePart() ?? null),
      size: this.#size,
    });
  }

  /** Everything in the room must belong to somebody. */
  clone(): Room {
    return Room.fromJso({ id: this.#roomId, d: this.getSaveString() });
  }

  getRoomId(): number {
    return this.#roomId;
  }

  setRoomId(roomId: number): void {
    this.#roomId = roomId;
  }

  getRoomSizeX(): number {
    return this.#size[0];
  }

  getRoomSizeY(): number {
    return this.#size[1];
  }

  /** Cells of the walls, from the floor up. */
  getRoomHeight(): number {
    return this.#size[2];
  }

  // Coverings

  getPatternPlacedItem(place: number): RoomPlacedItem | null {
    return this.#coverings[place] ?? null;
  }

  getPatternItem(place: number): RoomItem | null {
    return this.getPatternPlacedItem(place)?.getRoomItem() ?? null;
  }

  setPatternPlacedItem(place: number, item: RoomPlacedItem | null): void {
    while (this.#coverings.length < place) this.#coverings.push(null);
    this.#coverings[place] = item;
  }

  getPatternPlacedItems(): readonly (RoomPlacedItem | null)[] {
    return this.#coverings;
  }

  // Things

  /** In the order of painting. Players stand among the things on the floor. */
  getPlacedItems(): RoomPlacedItem[];
  getPlacedItems(avatars: readonly RoomPlacedAvatar[]): Placed[];
  getPlacedItems(avatars: readonly RoomPlacedAvatar[] = []): Placed[] {
    const floor = avatars.length > 0 ? sortIntoDrawOrder<Placed>([...this.#floor, ...avatars]) : this.#floor;
    return [...this.#carpets, ...this.#wall, ...floor];
  }

  /** False when the thing is in the room already. Whoever adds it has made sure that its cells are free. */
  addItem(item: RoomPlacedItem): boolean {
    const group = this.#groupOf(item);
    if (!group || group.some((other) => other.isSameAs(item))) {
      console.error(`Item with same uriid already there: ${item.getUniqueId()}`);
      return false;
    }
    group.push(item);
    this.#sortItemsIntoDraworder();
    return true;
  }

  removeItem(item: RoomPlacedItem): boolean {
    const group = this.#groupOf(item) ?? [];
    const at = group.indexOf(item);
    if (at < 0) throw new Error('Item not found');
    group.splice(at, 1);
    return true;
  }

  /** Takes out what its owner has parted from, on the floor or on the walls. Fenbys are numbered apart. */
  removeGone(id: number, isPet: boolean): void {
    const isGone = (item: RoomPlacedItem | null) => item?.getUniqueId() === id && item.isPetItem() === isPet;
    for (const item of this.getPlacedItems().filter(isGone)) this.removeItem(item);
    for (const [place, item] of this.#coverings.entries()) if (isGone(item)) this.#coverings[place] = null;
  }

  /** What covers the cell, null where it is free, and true off the floor. Carpets are in the way of carpets alone. */
  getItemOnFloorGridPos(gridX: number, gridY: number, displayGroup: number): RoomPlacedItem | true | null {
    const [sizeX, sizeY] = this.#size;
    if (gridX < 0 || gridY < 0 || gridX >= sizeX || gridY >= sizeY) return true;
    const group = displayGroup === DisplayGroup.CARPETS ? this.#carpets : this.#floor;
    return group.findLast((item) => item.isItemHere(gridX, gridY)) ?? null;
  }

  /** The same on one of the walls. */
  getItemOnWallGridPos(gridX: number, gridY: number, angle: number): RoomPlacedItem | true | null {
    const [sizeX, sizeY, height] = this.#size;
    const length = angle === Wall.LEFT ? sizeY : sizeX;
    if (gridX < 0 || gridY < 0 || gridX >= length || gridY >= height) return true;
    return this.#wall.findLast((item) => item.angle === angle && item.isItemHere(gridX, gridY)) ?? null;
  }

  /** A cell on which the player can stand. */
  getRandomFreeAvatarSpot(): Point {
    const [sizeX, sizeY] = this.#size;
    const isFree = (x: number, y: number) => this.getItemOnFloorGridPos(x, y, DisplayGroup.FLOOR) === null;
    for (let attempt = 1; attempt <= RANDOM_TRIES; attempt++) {
      const [x, y] = [Math.floor(Math.random() * sizeX), Math.floor(Math.random() * sizeY)];
      if (attempt <= CENTRAL_TRIES && Math.abs(x - y) > CENTRAL) continue;
      if (isFree(x, y)) return [x, y];
    }
    for (let y = sizeY - 1; y >= 0; y--) {
      for (let x = sizeX - 1; x >= 0; x--) if (isFree(x, y)) return [x, y];
    }
    console.warn('No free spot found for local avatar. Choosing center');
    return [sizeX >> 1, sizeY >> 1];
  }

  /** Marks everything in the room, in the list of what the player owns, as standing here or nowhere. */
  setAllItemsInUse(isInUse: boolean): void {
    for (const item of [...this.getPlacedItems(), ...this.#coverings]) item?.setInUse(isInUse ? this.#roomId : null);
  }

  #groupOf(item: RoomPlacedItem): RoomPlacedItem[] | undefined {
    const { FLOOR, WALL, CARPETS } = DisplayGroup;
    return { [FLOOR]: this.#floor, [WALL]: this.#wall, [CARPETS]: this.#carpets }[item.getDisplayGroup()];
  }

  #sortItemsIntoDraworder(): void {
    this.#floor = sortIntoDrawOrder(this.#withoutConflicts(this.#floor));
    this.#carpets = sortIntoDrawOrder(this.#withoutConflicts(this.#carpets));
    sortByUniqueId(this.#wall).sort((a, b) => wallKey(a) - wallKey(b));
  }

  /** Takes out what lies off the floor, and both of two that take the same cells; on the room's page the player hears of it. */
  #withoutConflicts(items: RoomPlacedItem[]): RoomPlacedItem[] {
    const conflicts: RoomPlacedItem[] = [];
    const sorted = sortByUniqueId(items);
    for (const [i, item] of sorted.entries()) {
      if (item.isOutSideRoom(this.#size[0], this.#size[1])) {
        console.error(`Item [${item.toString()}] is outside room.`);
        conflicts.push(item);
      }
      for (const other of sorted.slice(i + 1)) {
        if (getFrontItem(item, other) !== 0) continue;
        console.warn(`Items [${item.toString()}] and [${other.toString()}] overlap.`);
        conflicts.push(item, other);
      }
    }
    if (conflicts.length === 0) return sorted;
    for (const item of new Set(conflicts)) item.setInUse(null);
    if (mainMenu.current?.getPage() === MainMenuPage.ROOM) {
      showAlert(Lumt.get(TOO_CLOSE_LUMT).replace('$COUNT$', String(conflicts.length)));
    }
    return sorted.filter((item) => !conflicts.includes(item));
  }
}

/** From the back corner outwards, along both walls alike. */
const wallKey = ({ x, y }: RoomPlacedItem): number => x * 1.001 + y;
