import { RoomItemFlag } from '../../../../contract/roomItemRecord.ts';
import type { ElementSet } from '../../../framework/dom/ElementSet.ts';
import { BrowserSupport } from '../../../framework/environment/BrowserSupport.ts';
import { LayoutTarget } from '../../../framework/environment/LayoutTarget.ts';
import { CELL_Y } from '../grid.ts';
import { RoomItemFactory } from '../RoomItemFactory.ts';
import { RoomItemPaintCanvas } from '../RoomItemPaintCanvas.ts';

/** Tablets show the larger picture larger still: a single chair would be lost on them. */
const PHONE = [223, 257] as const;
const LARGE = [344, 390] as const;

/** The large picture of a thing, which can be turned round, with the cells of a room around it. */
export class CloseUp {
  readonly #$place: ElementSet;
  readonly #riid: number;
  readonly #size: readonly [width: number, height: number] = LayoutTarget.w320.isActive() ? PHONE : LARGE;
  #angle = 0;

  constructor($place: ElementSet, riid: number) {
    this.#$place = $place;
    this.#riid = riid;
    this.#paint();
  }

  /** Walls and floors have no other side. */
  canTurn(): boolean {
    return !RoomItemFactory.get().getItem(this.#riid)?.hasFlag(RoomItemFlag.PATTERN);
  }

  turn(): void {
    this.#angle = RoomItemFactory.get().getItem(this.#riid)?.getNextAngle(this.#angle) ?? 0;
    this.#paint();
  }

  #paint(): void {
    const density = BrowserSupport.get().useHighResGfx() ? 2 : 1;
    const picture = new RoomItemPaintCanvas(...this.#size, undefined, density);
    picture.paint(this.#riid, { angle: this.#angle });
    this.#$place.find('canvas').remove();
    this.#$place.prepend(picture.getCanvas());
    this.#showCells();
  }

  /** The corner of a cell lies where the thing begins. */
  #showCells(): void {
    const item = RoomItemFactory.get().getItem(this.#riid);
    const sprite = item?.getSprite(this.#angle);
    if (!item || !sprite || !this.canTurn()) return;
    const [width, height] = this.#size;
    const { sw, sh, dx, dy } = sprite;
    const scale = Math.min(width / sw, height / sh, 1);
    const isOnWall = item.isWallItem();
    const isLeftWall = isOnWall && this.#angle === 1;
    const isMirrored = sprite.angle !== this.#angle;
    // The picture of a left side counts from its other end.
    const hasLeftSide = isLeftWall && !isMirrored;
    const x = (width - sw * scale) / 2 + (hasLeftSide ? dx + sw : dx) * scale;
    const y = (height - sh * scale) / 2 + dy * scale;
    this.#$place
      .toggleClass('on-wall', isOnWall)
      .toggleClass('on-floor', !isOnWall)
      .toggleClass('mirrored', isLeftWall);
    this.#$place.css({
      '--scale': String(scale),
      '--corner-x': `${(isOnWall ? hasLeftSide : isMirrored) ? width - x : x}px`,
      '--corner-y': `${isOnWall ? y : y - CELL_Y * scale}px`,
    });
  }
}
