import { CELL_X, CELL_Y, floorPoint, type Point, Wall, WALL_CELL_Y, WALL_FALL } from './grid.ts';
import type { Room } from './Room.ts';
import type { RoomPaintParams } from './RoomPaintParams.ts';
import type { RoomPlacedItem } from './RoomPlacedItem.ts';
import { getStaticImage, StaticImage } from './staticImages.ts';

const { WALL_CELL, WALL_CELL_TAKEN, WALL_CELL_FREE, FLOOR_CELL, FLOOR_CELL_TAKEN, FLOOR_CELL_FREE } = StaticImage;

const WAS_HERE_OPACITY = 0.3;
const OPACITY = 0.6;
/** Free cells step back while others are taken. */
const FREE_BESIDE_TAKEN_OPACITY = 0.4;

interface Place {
  x: number;
  y: number;
  angle: number;
}

type Drag = Place & { pointer: Point };

/**
 * Holds one thing while the room is furnished. It follows the pointer, also round the corner from wall to wall, knows
 * which cells below it are free, and goes into the room, or back to where it was taken from, when it is dropped.
 */
export class RoomItemGrabber {
  readonly #placedItem: RoomPlacedItem;
  #room: Room;
  /** Nothing for what is new in the room. */
  readonly #origin: Place | undefined;
  #drag: Drag | undefined;
  /** Its cells, and whether each is free. */
  #cells: { cell: Point; isFree: boolean }[] = [];

  constructor(placedItem: RoomPlacedItem, room: Room, hasOriginalPosition = false) {
    this.#placedItem = placedItem;
    this.#room = room;
    if (hasOriginalPosition) this.#origin = this.getPlace();
    this.#lookBelow();
  }

  getPlacedItem(): RoomPlacedItem {
    return this.#placedItem;
  }

  isWallItem(): boolean {
    return this.#placedItem.getRoomItem().isWallItem();
  }

  hasConflicts(): boolean {
    return this.#cells.some(({ isFree }) => !isFree);
  }

  /** The room may be replaced while a thing is held. */
  setRoom(room: Room): void {
    this.#room = room;
    this.#lookBelow();
  }

  // Moving. Points count from the back corner of the floor

  setDragStart(x: number, y: number): void {
    this.#drag = { pointer: [x, y], ...this.getPlace() };
  }

  setDragEnd(): void {
    this.#drag = undefined;
  }

  isbeingDragged(): boolean {
    return this.#drag !== undefined;
  }

  /** True when it has reached another cell. */
  dragUpdate(x: number, y: number): boolean {
    if (!this.#drag) return false;
    const place = this.isWallItem() ? dragAlongWalls(this.#drag, x, y) : dragOverFloor(this.#drag, x, y);
    const before = this.getPlace();
    if (before.x === place.x && before.y === place.y && before.angle === place.angle) return false;
    this.moveTo(place);
    return true;
  }

  rotate(): void {
    this.#placedItem.rotate();
    this.#lookBelow();
  }

  /** Begins on the first of these places that is free: dropped on another one, what is new would be gone. */
  begin(places: readonly Point[]): void {
    const isFree = ([x, y]: Point) => {
      this.moveTo({ x, y, angle: this.#placedItem.angle });
      return !this.hasConflicts();
    };
    if (!places.some(isFree) && places[0]) isFree(places[0]);
  }

  getPlace(): Place {
    const { x, y, angle } = this.#placedItem;
    return { x, y, angle };
  }

  moveTo({ x, y, angle }: Place): void {
    this.#placedItem.update(x, y, angle);
    this.#lookBelow();
  }

  // Letting go

  /** Puts it where it is held, or back. What is new and finds no room leaves it; the answer is false then. */
  dropItemIntoRoom(): boolean {
    if (this.hasConflicts()) {
      if (!this.#origin) {
        this.markItemNotInUse();
        return false;
      }
      this.#placedItem.update(this.#origin.x, this.#origin.y, this.#origin.angle);
    }
    return this.#room.addItem(this.#placedItem);
  }

  markItemNotInUse(): void {
    this.#placedItem.setInUse(null);
  }

  #lookBelow(): void {
    const { angle } = this.#placedItem;
    const group = this.#placedItem.getDisplayGroup();
    const isOnWall = this.isWallItem();
    this.#cells = this.#cellsAt(this.getPlace()).map((cell) => {
      const [x, y] = cell;
      const taken = isOnWall
        ? this.#room.getItemOnWallGridPos(x, y, angle)
        : this.#room.getItemOnFloorGridPos(x, y, group);
      return { cell, isFree: taken === null };
    });
  }

  #cellsAt({ x, y, angle }: Place): Point[] {
    const item = this.#placedItem.getRoomItem();
    const [lenX, lenY] = [item.getLenX(angle), item.getLenY(angle)];
    return Array.from({ length: lenX * lenY }, (_, i): Point => [x + (i % lenX), y + Math.floor(i / lenX)]);
  }

  // Painting

  /** The cells that it came from, those below it, and itself with its buttons. */
  paint(context: CanvasRenderingContext2D, params: RoomPaintParams): void {
    const [was, taken, free] = this.isWallItem()
      ? [WALL_CELL, WALL_CELL_TAKEN, WALL_CELL_FREE]
      : [FLOOR_CELL, FLOOR_CELL_TAKEN, FLOOR_CELL_FREE];
    const mark = (image: number, [x, y]: Point, wall: number, opacity: number) => {
      const picture = getStaticImage(image);
      if (!picture) return;
      context.save();
      context.globalAlpha = opacity;
      if (!this.isWallItem()) context.translate(...floorPoint(x, y));
      else if (wall === Wall.LEFT) context.scale(-1, 1);
      if (this.isWallItem()) context.drawImage(picture, x * CELL_X, x * CELL_Y - (y + 1) * WALL_CELL_Y);
      else context.drawImage(picture, -CELL_X, 0);
      context.restore();
    };
    if (this.#origin) {
      for (const cell of this.#cellsAt(this.#origin)) mark(was, cell, this.#origin.angle, WAS_HERE_OPACITY);
    }
    const freeOpacity = this.hasConflicts() ? FREE_BESIDE_TAKEN_OPACITY : OPACITY;
    for (const { cell, isFree } of this.#cells) {
      mark(isFree ? free : taken, cell, this.#placedItem.angle, isFree ? freeOpacity : OPACITY);
    }
    this.#placedItem.paint(context, params, getStaticImage(StaticImage.GRABBER_BUTTONS) ?? undefined);
  }
}

/** Half-way to the next cell it moves on. */
const { round } = Math;

function dragOverFloor({ pointer, x, y, angle }: Drag, pointerX: number, pointerY: number): Place {
  const across = (pointerX - pointer[0]) / (2 * CELL_X);
  const down = (pointerY - pointer[1]) / (2 * CELL_Y);
  return { x: x + round(down + across), y: y + round(down - across), angle };
}

/** Both walls are one strip, folded at the corner: what is taken round it stays under the pointer. */
function dragAlongWalls({ pointer, x, y, angle }: Drag, pointerX: number, pointerY: number): Place {
  const wall = pointerX < 0 ? Wall.LEFT : Wall.RIGHT;
  const outwards = (value: number, side: number) => (side === Wall.LEFT ? -value : value);
  const along = outwards(pointerX, wall) - outwards(pointer[0], angle);
  const down = pointerY - pointer[1];
  return { x: x + round(along / CELL_X), y: y + round(along / WALL_FALL - down / WALL_CELL_Y), angle: wall };
}
