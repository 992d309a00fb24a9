import type { PaintBounds } from './RoomChat.ts';
import type { RoomPlacedAvatar } from './RoomPlacedAvatar.ts';
import { wrapWords } from './wrapWords.ts';

const NARROWEST = 36;
const PADDING = { x: 10, y: 8 };
const CORNER = 20;
/** From the point over the head to the words above it, and between two bubbles of one player. */
const ABOVE_HEAD = 28;
const GAP = 32;
const TAIL = { halfWidth: 9, height: 12 };
/** Bubbles keep away from the edge of the picture. */
const MARGIN = { x: 3, y: 2 };

const OUTLINE = '#927475';
const SHADOW = 'rgba(43,36,64,.2)';

/** What a player has just said, over their head. */
export class RoomChatBubble {
  readonly #text: string;
  readonly #creationTs = Date.now();
  #size: { lines: readonly string[]; width: number; height: number } | undefined;
  #avatar: RoomPlacedAvatar | undefined;
  /** What the player has said after it, which stands below. */
  #parent: RoomChatBubble | undefined;

  constructor(text: string) {
    this.#text = text.trim().replace(/\s+/g, ' ');
  }

  getCreationTs(): number {
    return this.#creationTs;
  }

  setAvatar(avatar: RoomPlacedAvatar): void {
    this.#avatar = avatar;
  }

  setParentBubble(bubble: RoomChatBubble): void {
    this.#parent = bubble;
  }

  /** How far newer bubbles push it up. */
  getYOffset(context: CanvasRenderingContext2D, lineHeight: number): number {
    if (!this.#parent) return 0;
    return this.#parent.getYOffset(context, lineHeight) + this.#parent.#measure(context, lineHeight).height + GAP;
  }

  /** The context's font must be set. */
  paint(context: CanvasRenderingContext2D, lineHeight: number, bounds: PaintBounds): void {
    if (!this.#avatar) return;
    const { lines, width, height } = this.#measure(context, lineHeight);
    const offset = this.getYOffset(context, lineHeight);
    const [originX, originY] = this.#avatar.getBubbleOrigin();
    const [left, top, right] = bounds;
    const [w, h] = [width + 2 * PADDING.x, height + 2 * PADDING.y];
    const wantedX = originX + Math.floor((-16 - width) / 2);
    const x = Math.max(left + MARGIN.x, Math.min(wantedX, right - w - MARGIN.x));
    const y = Math.max(top + MARGIN.y, originY - ABOVE_HEAD - height - offset);

    context.save();
    const outline = new Path2D();
    paintBubble(outline, [x, y, w, h], CORNER, offset === 0 ? originX + 1 : undefined);
    context.translate(2, 5);
    context.fillStyle = SHADOW;
    context.fill(outline);
    context.translate(-2, -5);
    context.fillStyle = 'white';
    context.fill(outline);
    context.lineWidth = 2.6;
    context.strokeStyle = OUTLINE;
    context.stroke(outline);

    context.fillStyle = '#2b2440';
    context.textBaseline = 'top';
    context.textAlign = 'center';
    for (const [i, line] of lines.entries()) {
      context.fillText(line, x + Math.floor(w / 2), y + PADDING.y + i * lineHeight);
    }
    context.restore();
  }

  /** The words never change, so their lines are made once. */
  #measure(context: CanvasRenderingContext2D, lineHeight: number) {
    if (!this.#size) {
      const widthOf = (text: string) => context.measureText(text).width;
      const lines = wrapWords(this.#text, widthOf);
      const width = Math.floor(Math.max(NARROWEST, ...lines.map(widthOf)));
      this.#size = { lines, width, height: lineHeight * lines.length };
    }
    return this.#size;
  }
}

/** Adds a box with round corners to a path, and a tail that points down there. */
function paintBubble(
  path: CanvasPath,
  [x, y, w, h]: readonly [x: number, y: number, width: number, height: number],
  r: number,
  tailX?: number,
): void {
  path.moveTo(x + r, y);
  path.lineTo(x + w - r, y);
  path.quadraticCurveTo(x + w, y, x + w, y + r);
  path.lineTo(x + w, y + h - r);
  path.quadraticCurveTo(x + w, y + h, x + w - r, y + h);
  if (tailX !== undefined) {
    path.lineTo(tailX + TAIL.halfWidth, y + h);
    path.lineTo(tailX, y + h + TAIL.height);
    path.lineTo(tailX - TAIL.halfWidth, y + h);
  }
  path.lineTo(x + r, y + h);
  path.quadraticCurveTo(x, y + h, x, y + h - r);
  path.lineTo(x, y + r);
  path.quadraticCurveTo(x, y, x + r, y);
  path.closePath();
}
