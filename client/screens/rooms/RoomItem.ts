import type { RoomItemCategory } from '../../../contract/codes/items.ts';
import type { AvatarSprite } from '../../../contract/AvatarSprite.ts';
import {
  readRoomItemRecord,
  RoomItemFlag,
  type RoomItemRecord,
  type SubGrid,
} from '../../../contract/roomItemRecord.ts';
import type { PlacedKind } from '../../../contract/roomString.ts';
import { AssetLoader } from '../../framework/assets/AssetLoader.ts';
import { RealmUtil } from '../../framework/util/RealmUtil.ts';

export type RoomItemPicture = HTMLImageElement | HTMLCanvasElement;

/** In which of the three lists of a room something stands. Things are in the way only of those in the same list. */
export const DisplayGroup = { FLOOR: 0, WALL: 2, CARPETS: 4 } as const;

const { WALL, DISPGROUP_MASK, HAS_SUBGRID } = RoomItemFlag;

/** Fenbys belong to no category. */
type Kind = Omit<RoomItemRecord, 'category'> & { category?: RoomItemCategory };

/** A kind of furniture: where it can stand, how much room it takes, and what it looks like from each side. */
export class RoomItem {
  readonly #riid: number;
  readonly #record: Kind;
  readonly #flags: number;
  /** Of a picture that the asset servers have. */
  readonly #path: string | undefined;
  /** In place of that. */
  readonly #picture: RoomItemPicture | undefined;

  /** The picture is there already, or has a path on the asset servers ("/" and its name) or any other address. */
  constructor(riid: number, record: Kind, picture?: RoomItemPicture | string) {
    this.#riid = riid;
    this.#record = record;
    this.#flags = record.subGrid?.lenX ? record.flags | HAS_SUBGRID : record.flags & ~HAS_SUBGRID;
    if (typeof picture !== 'string') this.#picture = picture;
    else if (/^\/(?!admin|assets)/.test(picture)) this.#path = `/ri${picture}`;
    else this.#picture = this.#load(picture);
  }

  /** Reads a text of the catalogue; the prefix is what it begins with. */
  static parseData(riid: number, text: string, filePrefix: string): RoomItem {
    return new RoomItem(riid, readRoomItemRecord(text), `/${filePrefix}${riid}`);
  }

  getId(): number {
    return this.#riid;
  }

  getCategory(): RoomItemCategory | undefined {
    return this.#record.category;
  }

  getFlags(): number {
    return this.#flags;
  }

  /** Whether any of these is set. */
  hasFlag(mask: number): boolean {
    return (this.#flags & mask) !== 0;
  }

  isWallItem(): boolean {
    return this.hasFlag(WALL);
  }

  /** Wallpapers and floors belong to none of `DisplayGroup`. */
  getDisplayGroup(): number {
    return this.#flags & DISPGROUP_MASK;
  }

  getSubGrid(): SubGrid | undefined {
    return this.#record.subGrid;
  }

  // Sides. An odd angle is drawn mirrored, unless there is a sprite for it

  is4way(): boolean {
    return this.#record.sprites[2] !== undefined;
  }

  getSprite(angle: number): AvatarSprite | undefined {
    const { sprites } = this.#record;
    return sprites[angle] ?? sprites[angle & 2] ?? sprites[0];
  }

  /** Once around; each step is a quarter turn. */
  getNextAngle(angle: number): number {
    if (angle === 0) return 1;
    if (angle === 1) return this.is4way() ? 3 : 0;
    return angle === 3 ? 2 : 0;
  }

  /** Cells along x or, on a wall, along the wall. */
  getLenX(angle: number): number {
    return this.#isTurned(angle) ? this.#record.lenY : this.#record.lenX;
  }

  /** Cells along y or, on a wall, upwards. */
  getLenY(angle: number): number {
    return this.#isTurned(angle) ? this.#record.lenX : this.#record.lenY;
  }

  #isTurned(angle: number): boolean {
    return !this.isWallItem() && (angle === 1 || angle === 2);
  }

  /** How a room's text names it. */
  getSaveTypePart(): PlacedKind {
    return this.#riid;
  }

  // The picture

  /** Null while it loads, and false when nobody has it; the first time asks for it. */
  getImage(): RoomItemPicture | null | false {
    if (this.#path) {
      const { width, height } = this.#record;
      return AssetLoader.get().getImageNonBlocking(this.#path, RealmUtil.get().getAssetServers(), width, height);
    }
    const picture = this.#picture ?? null;
    if (picture instanceof HTMLImageElement) {
      if (!picture.complete) return null;
      if (!picture.naturalWidth) return false;
    }
    return picture;
  }

  #load(address: string): HTMLImageElement {
    const picture = new Image();
    picture.crossOrigin = 'anonymous'; // or no canvas that it is drawn on could be read
    picture.onerror = () => console.log(`RoomItem(${this.#riid}) failed loading ${address}`);
    picture.src = address;
    return picture;
  }
}
