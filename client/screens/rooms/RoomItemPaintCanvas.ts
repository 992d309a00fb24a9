import { RoomItemFlag } from '../../../contract/roomItemRecord.ts';
import { AvatarProcessor } from '../../players/avatars/AvatarProcessor.ts';
import { paintSwatch } from './paintSwatch.ts';
import type { RoomItem, RoomItemPicture } from './RoomItem.ts';
import { RoomItemFactory } from './RoomItemFactory.ts';

interface ItemPaintParams {
  angle?: number;
}

/**
 * The picture of one piece of furniture, wherever it is shown outside rooms:
 *
 *     new RoomItemPaintCanvas(92, 110, canvas, BrowserSupport.get().useHighResGfx() ? 2 : 1).paint(riid);
 */
export class RoomItemPaintCanvas {
  readonly #canvas: HTMLCanvasElement;
  readonly #context: CanvasRenderingContext2D;
  readonly #largest: number;

  /** With a multiplier the canvas has so many pixels for each of the given ones; nothing is drawn larger than that. */
  constructor(width: number, height: number, canvas = document.createElement('canvas'), multiplier = 1) {
    this.#canvas = canvas;
    this.#largest = multiplier;
    canvas.width = width * multiplier;
    canvas.height = height * multiplier;
    const context = canvas.getContext('2d');
    if (!context) throw new Error('This browser has no canvas to paint on');
    this.#context = context;
  }

  getCanvas(): HTMLCanvasElement {
    return this.#canvas;
  }

  /** Paints now, which answers true, or as soon as the picture is there. */
  paint(riid: number, params: ItemPaintParams = {}, onSuccess?: () => void): boolean {
    const isDone = this.tryPaint(riid, params);
    const again = () => void this.paint(riid, params, onSuccess);
    if (isDone) onSuccess?.();
    else if (RoomItemFactory.get().isLoaded()) requestAnimationFrame(again);
    else
      RoomItemFactory.get()
        .load()
        .then(again, () => this.#paintMark(riid));
    return isDone;
  }

  /** False while the picture is still loading. Where there is none the id stands instead. */
  tryPaint(riid: number, { angle = 0 }: ItemPaintParams = {}): boolean {
    if (!RoomItemFactory.get().isLoaded()) return false;
    const item = RoomItemFactory.get().getItem(riid);
    const image = item?.getImage();
    if (image === null) return false;
    const { width, height } = this.#canvas;
    this.#context.clearRect(0, 0, width, height);
    if (!item) this.#paintMark(riid);
    else if (!image) AvatarProcessor.paintError(this.#context, String(riid));
    else if (item.hasFlag(RoomItemFlag.PATTERN)) paintSwatch(this.#context, item, image, angle);
    else this.#paintThing(item, image, angle);
    return true;
  }

  #paintMark(riid: number): void {
    AvatarProcessor.paintError(this.#context, `ri? ${riid}`);
  }

  #paintThing(item: RoomItem, image: RoomItemPicture, angle: number): void {
    const sprite = item.getSprite(angle);
    if (!sprite) return;
    const { sx, sy, sw, sh } = sprite;
    const { width, height } = this.#canvas;
    const scale = Math.min(width / sw, height / sh, this.#largest);
    this.#context.save();
    if (sprite.angle !== angle) {
      this.#context.translate(width, 0);
      this.#context.scale(-1, 1);
    }
    const [left, top] = [(width - sw * scale) / 2, (height - sh * scale) / 2];
    this.#context.drawImage(image, sx, sy, sw, sh, left, top, sw * scale, sh * scale);
    this.#context.restore();
  }
}
