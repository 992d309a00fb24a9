import { AvatarProcessor } from '../../players/avatars/AvatarProcessor.ts';
import { CELL_X, CELL_Y, WALL_CELL_Y } from './grid.ts';
import { paintShell } from './paintShell.ts';
import type { Placed } from './Placed.ts';
import type { Room } from './Room.ts';
import type { PaintBounds } from './RoomChat.ts';
import { areFontsSettled } from './roomFont.ts';
import type { RoomItem } from './RoomItem.ts';
import type { RoomItemGrabber } from './RoomItemGrabber.ts';
import { RoomItemPet } from './RoomItemPet.ts';
import type { RoomPaintParams } from './RoomPaintParams.ts';
import type { RoomPlacedItem } from './RoomPlacedItem.ts';
import { areStaticImagesComplete, getStaticImage, StaticImage } from './staticImages.ts';

/** Around walls and floor. */
const MARGIN = 10;
const TOP_MARGIN = 8;

/** From the top to the ground. */
const SKY = { 0: '#8fd0cb', 0.42: '#d3e6d6', 0.75: '#fde9c6' };

/** Of one sign in the picture that holds them all; it hangs with its middle on the thing's point. */
const SIGN = { width: 59, height: 66, middle: 28 };

const nothing = (): void => undefined;

type OnPainted = (canvas: HTMLCanvasElement) => void;

/**
 * Paints a whole room into one canvas. However often it is asked to within a frame, it paints once; while something is
 * still loading it keeps what it shows, and tells how far it is.
 */
export class RoomPaintCanvas {
  readonly #canvas: HTMLCanvasElement;
  readonly #context: CanvasRenderingContext2D;
  readonly #onProgress: (progress: number) => void;
  #room: Room | undefined;
  #originX = 0;
  #originY = 0;
  #isAllLoaded = false;
  #lastError: string | null = null;
  /** The newest painting that was asked for, and who waits for it. */
  #next: RoomPaintParams | undefined;
  #callbacks: OnPainted[] = [];

  /** Progress goes from 0 to 1. */
  constructor(canvas = document.createElement('canvas'), onProgress: (progress: number) => void = nothing) {
    this.#canvas = canvas;
    this.#onProgress = onProgress;
    const context = canvas.getContext('2d');
    if (!context) throw new Error('This browser has no canvas to paint on');
    this.#context = context;
  }

  setRoom(room: Room): void {
    const [sizeX, sizeY] = [room.getRoomSizeX(), room.getRoomSizeY()];
    const height = room.getRoomHeight() * WALL_CELL_Y;
    this.#room = room;
    this.#canvas.width = 2 * MARGIN + (sizeX + sizeY) * CELL_X;
    this.#canvas.height = TOP_MARGIN + MARGIN + height + (sizeX + sizeY) * CELL_Y;
    this.#originX = MARGIN + sizeY * CELL_X;
    this.#originY = TOP_MARGIN + height;
    this.clearAllImagesStatus();
  }

  getHtmlCanvasElement(): HTMLCanvasElement {
    return this.#canvas;
  }

  /** The back corner of the floor, from which everything in the room is measured. */
  getOriginX(): number {
    return this.#originX;
  }

  getOriginY(): number {
    return this.#originY;
  }

  /** Bubbles stay within these. */
  getSafePaintBounds(): PaintBounds {
    const { width, height } = this.#canvas;
    return [-this.#originX, -this.#originY, width - this.#originX, height - this.#originY];
  }

  /** What the last painting has written in place of the room. */
  getLastError(): string | null {
    return this.#lastError;
  }

  // Painting

  /** Paints in the next frame, or as soon as everything is there; of several wishes the newest counts, and all are answered. */
  paint(params: RoomPaintParams = {}, onSuccess?: OnPainted): void {
    if (!this.#next) requestAnimationFrame(() => this.#attempt());
    this.#next = params;
    if (onSuccess) this.#callbacks.push(onSuccess);
  }

  #attempt(): void {
    const params = this.#next ?? {};
    this.#next = undefined; // also when the attempt throws: there is no other one then
    if (!this.tryPaint(params)) {
      this.paint(this.#next ?? params);
      return;
    }
    for (const callback of this.#callbacks.splice(0)) callback(this.#canvas);
  }

  /** Paints at once; false while something is still loading. */
  tryPaint(params: RoomPaintParams = {}): boolean {
    const room = this.#room;
    if (!room) throw new Error('There is no room to paint');
    if (!areStaticImagesComplete() || !areFontsSettled()) {
      this.#onProgress(0);
      return false;
    }
    const status = this.getAllImagesStatus(params);
    if (typeof status === 'number') {
      this.#onProgress(0.1 + 0.9 * status);
      return false;
    }
    this.#lastError = status === true ? null : status;
    this.#paintGround(params);
    if (status === true) this.#paintRoom(room, params);
    else AvatarProcessor.paintError(this.#context, status, true);
    this.#onProgress(1);
    return true;
  }

  #paintGround({ snapshot }: RoomPaintParams): void {
    const { width, height } = this.#canvas;
    this.#context.clearRect(0, 0, width, height);
    if (!snapshot) return;
    const sky = this.#context.createLinearGradient(0, 0, 0, height);
    for (const [height, colour] of Object.entries(SKY)) sky.addColorStop(Number(height), colour);
    this.#context.fillStyle = sky;
    this.#context.fillRect(0, 0, width, height);
  }

  #paintRoom(room: Room, params: RoomPaintParams): void {
    const context = this.#context;
    const { isInEditmode, snapshot, itemGrabber, roomChatSession, actionIndicatorItems = [] } = params;
    context.save();
    context.translate(this.#originX, this.#originY);
    paintShell(context, room, itemGrabber && (itemGrabber.isWallItem() ? 'wall' : 'floor'));
    for (const placed of room.getPlacedItems(avatarsOf(params))) placed.paint(context, params);
    itemGrabber?.paint(context, params);
    if (!isInEditmode) roomChatSession?.paintSpeechBubbles(context, this.getSafePaintBounds());
    if (!isInEditmode && !snapshot) for (const placed of actionIndicatorItems) paintSign(context, placed);
    context.restore();
  }

  // Pictures

  /** True when all are there, else how many of them from 0 to 1, or a text that names one which can't be had. */
  getAllImagesStatus({ itemGrabber }: RoomPaintParams = {}): true | number | string {
    const held = itemGrabber?.getPlacedItem().getRoomItem();
    const heldImage = held?.getImage();
    if (held && heldImage === false) return describe(held);
    if (heldImage === null) return 0;
    if (this.#isAllLoaded || !this.#room) return true;

    const items = [...this.#room.getPlacedItems(), ...this.#room.getPatternPlacedItems()];
    let loaded = 0;
    let missing = 0;
    for (const placed of items) {
      if (!placed) continue;
      const image = placed.getRoomItem().getImage();
      if (image === false) return describe(placed.getRoomItem());
      if (image) loaded++;
      else missing++;
    }
    this.#isAllLoaded = missing === 0;
    return this.#isAllLoaded || loaded / (loaded + missing);
  }

  /** To be called when things have come into the room. */
  clearAllImagesStatus(): void {
    this.#isAllLoaded = false;
  }

  // What is where

  /** What is seen at a point, which counts from the back corner of the floor. The held thing comes before all others. */
  getItemByCanvasXY(x: number, y: number, held?: RoomItemGrabber): RoomItemGrabber | RoomPlacedItem | null {
    const isHere = (placed: Placed) => placed.isSpriteDrawnHere(x, y) && placed.insideItemBox(x, y);
    if (held && isHere(held.getPlacedItem())) return held;
    return this.#room?.getPlacedItems().findLast(isHere) ?? null;
  }

  /** The same room as a picture to keep; null when a thing in it can't be had. */
  createRoomSnapshotCanvas(params: RoomPaintParams, onFinished: (canvas: HTMLCanvasElement | null) => void): void {
    if (this.#room) createRoomSnapshot(this.#room, params, onFinished);
  }
}

export function createRoomSnapshot(
  room: Room,
  params: RoomPaintParams,
  onFinished: (canvas: HTMLCanvasElement | null) => void,
): void {
  const painter = new RoomPaintCanvas();
  painter.setRoom(room);
  painter.paint({ ...params, snapshot: true }, (canvas) => onFinished(painter.getLastError() === null ? canvas : null));
}

/** Who stands in the room: the guests of its chat, and the player. */
function avatarsOf({ isInEditmode, stripAndCenter, roomChatSession, localAvatar }: RoomPaintParams) {
  if (isInEditmode || stripAndCenter) return [];
  const guests = roomChatSession?.getRoomPlacedAvatars() ?? [];
  return localAvatar && !roomChatSession?.isJoined() ? [...guests, localAvatar] : guests;
}

function paintSign(context: CanvasRenderingContext2D, placed: Placed): void {
  const signs = getStaticImage(StaticImage.ACTION_INDICATORS);
  if (!signs) return;
  const { width, height, middle } = SIGN;
  const [x, y] = placed.getBubbleOrigin();
  const left = width * (placed.getInteractionType() - 1);
  context.drawImage(signs, left, 0, width, height, x - middle, y - middle, width, height);
}

const describe = (item: RoomItem): string => `img ${item instanceof RoomItemPet ? 'pet ' : ''}${item.getId()}`;
