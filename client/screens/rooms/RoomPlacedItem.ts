import { RoomItemCategory, RoomItemInteractionType } from '../../../contract/codes/items.ts';
import type { PetAge } from '../../../contract/codes/pets.ts';
import { RoomItemFlag } from '../../../contract/roomItemRecord.ts';
import { placedPart, type PlacedKind, type PlacedPart } from '../../../contract/roomString.ts';
import { PetItemDataStore } from '../pets/PetItemDataStore.ts';
import { pets } from '../pets/slot.ts';
import { CELL_X, CELL_Y, floorCellAt, floorPoint, type Point, WALL_CELL_Y, WALL_FALL } from './grid.ts';
import { paintRoomItem } from './paintRoomItem.ts';
import { GLOW, type Placed } from './Placed.ts';
import type { RoomItem } from './RoomItem.ts';
import { RoomItemCache } from './RoomItemCache.ts';
import { RoomItemFactory } from './RoomItemFactory.ts';
import { RoomItemPet } from './RoomItemPet.ts';
import type { RoomPaintParams } from './RoomPaintParams.ts';

/** What the buttons of a held thing do; also their places in the picture. */
export const HeldButton = { ROTATE: 0, DELETE: 1 } as const;

const BUTTON_RADIUS = 30;
/** Of each button in the picture, which has two pixels for one. */
const BUTTON_PICTURE = { width: 122, height: 120 };

/** Furniture or a Fenby with its place in a room. Wallpapers and floors have none. */
export class RoomPlacedItem implements Placed {
  /** Of placements that nobody owns: they are shown, and can't be read from a stored room. */
  static #nextPlaceholder = -1;

  readonly #roomItem: RoomItem;
  readonly #uniqueId: number;

  x = 0;
  y = 0;
  angle = 0;
  x2 = 0;
  y2 = 0;
  leftX = 0;
  rightX = 0;
  /** Where its picture is drawn. */
  #box = { left: 0, top: 0, right: 0, bottom: 0 };
  /** The middle of each button, which all stand at one height. Nothing on a wall can be turned. */
  #buttons: { x: readonly (number | undefined)[]; y: number } = { x: [], y: 0 };

  constructor(kind: PlacedKind, x?: number, y?: number, angle = 0, uniqueId = 0) {
    this.#roomItem = typeof kind === 'number' ? findItem(kind) : new RoomItemPet(kind[0], kind[1] as PetAge);
    this.#uniqueId = uniqueId > 0 ? uniqueId : RoomPlacedItem.#nextPlaceholder--;
    if (!this.#roomItem.hasFlag(RoomItemFlag.PATTERN)) this.update(x, y, angle);
  }

  static fromSavePart(part: PlacedPart): RoomPlacedItem {
    const [kind, uniqueId, x, y, angle] = part;
    if (!(uniqueId > 0)) throw new Error(`RoomPlacedItem.fromSavePart: uriid=${uniqueId} (${part.join(',')})`);
    return new RoomPlacedItem(kind, x, y, angle, uniqueId);
  }

  getSavePart(): PlacedPart {
    const kind = this.#roomItem.getSaveTypePart();
    if (this.#roomItem.hasFlag(RoomItemFlag.PATTERN)) return [kind, this.#uniqueId];
    return placedPart(kind, this.#uniqueId, this.x, this.y, this.angle);
  }

  toString(): string {
    return this.getSavePart().join(',');
  }

  getRoomItem(): RoomItem {
    return this.#roomItem;
  }

  /** Of the owned copy, or of the Fenby. These count apart: both may stand in a room with the same number. */
  getUniqueId(): number {
    return this.#uniqueId;
  }

  getDisplayGroup(): number {
    return this.#roomItem.getDisplayGroup();
  }

  isPetItem(): boolean {
    return this.#roomItem instanceof RoomItemPet;
  }

  /** Whether both are one and the same owned thing, or the same Fenby. */
  isSameAs(other: RoomPlacedItem): boolean {
    return this.#uniqueId === other.#uniqueId && this.isPetItem() === other.isPetItem();
  }

  // Its place

  /** Without an angle it keeps its own. */
  update(x: number | undefined, y: number | undefined, angle = -1): void {
    if (x === undefined || y === undefined || Number.isNaN(x)) {
      throw new Error(`Calling update with invalid values: ${x}, ${y}, ${angle}`);
    }
    if (angle >= 0) this.angle = angle;
    this.x = x;
    this.y = y;
    this.x2 = x + this.#roomItem.getLenX(this.angle);
    this.y2 = y + this.#roomItem.getLenY(this.angle);
    this.leftX = (x - this.y2) * CELL_X;
    this.rightX = (this.x2 - y) * CELL_X;
    this.#placePicture();
    this.#placeButtons();
  }

  /** The next side, to which it turns at once unless asked not to. */
  rotate(noUpdate = false): number {
    const angle = this.#roomItem.getNextAngle(this.angle);
    if (!noUpdate) this.update(this.x, this.y, angle);
    return angle;
  }

  isItemHere(gridX: number, gridY: number): boolean {
    return this.x <= gridX && gridX < this.x2 && this.y <= gridY && gridY < this.y2;
  }

  isOutSideRoom(sizeX: number, sizeY: number): boolean {
    return this.x < 0 || this.y < 0 || this.x2 > sizeX || this.y2 > sizeY;
  }

  #sprite() {
    const sprite = this.#roomItem.getSprite(this.angle);
    if (!sprite) throw new Error(`No sprite for angle ${this.angle}`);
    return sprite;
  }

  #placePicture(): void {
    const { x, y, y2, angle } = this;
    const sprite = this.#sprite();
    const { sw, sh, dx, dy } = sprite;
    const isOdd = (angle & 1) === 1;
    let [left, top] = floorPoint(x, y);
    if (this.#roomItem.isWallItem()) {
      left = isOdd ? -x * CELL_X + dx - sw : x * CELL_X - dx;
      top = x * CELL_Y - y2 * WALL_CELL_Y;
    } else {
      left += isOdd && sprite.angle !== angle ? dx - sw : -dx;
    }
    top -= dy;
    this.#box = { left, top, right: left + sw, bottom: top + sh };
  }

  #placeButtons(): void {
    const { x, y, x2, y2, angle } = this;
    const { left, top, right, bottom } = this.#box;
    if (this.#roomItem.isWallItem()) {
      const isLeft = (angle & 1) === 1;
      const end = isLeft ? x : x2; // the right one on the screen
      this.#buttons = {
        x: [undefined, (isLeft ? -end : end) * CELL_X + 25],
        y: end * CELL_Y - (y + y2) * Math.floor(WALL_CELL_Y / 2) + 5,
      };
    } else if (this.#roomItem.hasFlag(RoomItemFlag.CARPET)) {
      const shorter = Math.min(x2 - x, y2 - y);
      const [middle, upper] = floorPoint(x, y);
      const half = shorter * CELL_X + 28;
      this.#buttons = { x: [middle - half, middle + half], y: upper + shorter * CELL_Y };
    } else {
      const aside = this.isPetItem() ? 33 : 25; // babies are hardly wider than a button
      this.#buttons = { x: [left - aside, right + aside], y: Math.floor((top + bottom) / 2) };
    }
  }

  // What is pressed. Points count from the back corner of the floor

  isSpriteDrawnHere(x: number, y: number): boolean {
    const { left, top, right, bottom } = this.#box;
    return left <= x && x <= right && top <= y && y <= bottom;
  }

  /** Whether the point lies on its cells, or above them up to its height. */
  insideItemBox(x: number, y: number): boolean {
    if (this.#roomItem.isWallItem()) {
      const along = this.angle === 1 ? -x : x;
      return this.isItemHere(Math.floor(along / CELL_X), Math.floor(along / WALL_FALL - y / WALL_CELL_Y));
    }
    if (x > this.rightX || x < this.leftX) return false;
    const [highX, highY] = floorCellAt(x, y);
    const [lowX, lowY] = floorCellAt(x, y + this.#sprite().dy);
    return highX < this.x2 && highY < this.y2 && lowX >= this.x && lowY >= this.y;
  }

  /** A finger hits it from further away. */
  isButtonHere(button: number, x: number, y: number, reach = 0): boolean {
    const middle = this.#buttons.x[button];
    return middle !== undefined && Math.hypot(x - middle, y - this.#buttons.y) < Math.max(BUTTON_RADIUS, reach);
  }

  getInteractionType(): RoomItemInteractionType {
    return this.isPetItem() ? RoomItemInteractionType.PET : RoomItemInteractionType.NONE;
  }

  doAction(): void {
    if (this.isPetItem()) pets.current?.openPet(this.#uniqueId);
    else console.error('doAction on non-pet item');
  }

  getBubbleOrigin(): Point {
    const { x, y, x2, y2, angle } = this;
    if (this.#roomItem.isWallItem()) {
      const middle = (x + x2) / 2;
      return [(angle === 1 ? -middle : middle) * CELL_X, middle * CELL_Y - y2 * WALL_CELL_Y];
    }
    const { left, top, right } = this.#box;
    return [Math.floor((left + right) / 2), top - 20 + Math.abs(x2 - x - (y2 - y)) * CELL_Y];
  }

  // The rest

  /** With the picture of its buttons it is shown as held. */
  paint(
    context: CanvasRenderingContext2D,
    { actionIndicatorItems, snapshot, stripAndCenter }: RoomPaintParams,
    buttons?: CanvasImageSource,
  ): void {
    const isFlat = this.#roomItem.isWallItem() || this.#roomItem.getCategory() === RoomItemCategory.CARPETS;
    if (stripAndCenter && !isFlat) return;
    const glows = !snapshot && actionIndicatorItems?.includes(this);
    paintRoomItem(context, this.#roomItem, [this.x, this.y, this.angle], {
      outline: buttons !== undefined && !stripAndCenter,
      shadowColor: glows ? GLOW : undefined,
    });
    if (buttons && !stripAndCenter) this.#paintButtons(context, buttons);
  }

  #paintButtons(context: CanvasRenderingContext2D, picture: CanvasImageSource): void {
    const { width, height } = BUTTON_PICTURE;
    for (const [i, middle] of this.#buttons.x.entries()) {
      if (middle === undefined) continue;
      const [left, top] = [middle - 32, this.#buttons.y - 29];
      context.drawImage(picture, i * width, 0, width, height, left, top, width / 2, height / 2);
    }
  }

  /** Tells the list of what the player owns where it stands: in a room, 0 for one that was never saved, or nowhere. */
  setInUse(roomId: number | null): boolean {
    const store = this.isPetItem() ? PetItemDataStore : RoomItemCache;
    return !store.isReady() || store.get().setInUse(this.#uniqueId, roomId);
  }
}

function findItem(riid: number): RoomItem {
  const item = RoomItemFactory.get().getItem(riid);
  if (!item) throw new Error(`Unable to find room item with id=${riid}`);
  return item;
}
