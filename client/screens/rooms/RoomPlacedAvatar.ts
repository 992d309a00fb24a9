import { RoomItemInteractionType } from '../../../contract/codes/items.ts';
import type { Account } from '../../players/accounts/Account.ts';
import { AccountDataStore } from '../../players/accounts/AccountDataStore.ts';
import type { Avatar } from '../../players/avatars/Avatar.ts';
import { AvatarPaintCanvas } from '../../players/avatars/AvatarPaintCanvas.ts';
import { AvatarPaintTarget } from '../../players/avatars/AvatarPaintTarget.ts';
import { AVATAR_BASE_X, AVATAR_BASE_Y } from '../../players/avatars/frame.ts';
import { chats } from '../one2one/slot.ts';
import { CELL_X, CELL_Y, floorPoint, type Point } from './grid.ts';
import { levelStarOf, paintNameTag } from './paintNameTag.ts';
import { GLOW, type Placed } from './Placed.ts';
import type { RoomChatBubble } from './RoomChatBubble.ts';
import type { RoomPaintParams } from './RoomPaintParams.ts';

/** Figures in rooms are this much smaller; their feet stand on this point of the picture. */
const SCALE = 0.43;
const FEET: Point = [AVATAR_BASE_X * SCALE, (AVATAR_BASE_Y - 10) * SCALE];
const GLOW_BLUR = 15;

const HEIGHT = 200;
const BUBBLE_HEIGHT = 250;
const MOST_BUBBLES = 3;
const BUBBLE_TIME = 10_000;

const nothing = (): void => undefined;

/** A player who stands on a cell of the floor. */
export class RoomPlacedAvatar implements Placed {
  readonly #accountId: number;
  #account: Account | undefined;
  /** Nothing until it is painted. */
  #picture: HTMLCanvasElement | undefined;
  /** The newest one that has been asked for. */
  #painting: AvatarPaintCanvas | undefined;
  /** Newest first. */
  #bubbles: RoomChatBubble[] = [];

  x = 0;
  y = 0;
  /** 1 looks to the left. */
  angle = 0;
  x2 = 0;
  y2 = 0;
  leftX = 0;
  rightX = 0;

  /** `onPainted` runs whenever the room shows them otherwise from now on. */
  constructor(who: Account | number, x: number, y: number, angle: number, onPainted = nothing) {
    this.update(x, y, angle);
    if (typeof who !== 'number') {
      this.#accountId = who.getAccountId();
      this.#show(who, onPainted);
      return;
    }
    this.#accountId = who;
    AccountDataStore.get().getAccount(who, (account) => {
      if (account) this.#show(account, onPainted);
    });
  }

  #show(account: Account, onPainted: () => void): void {
    this.#account = account;
    this.updateAvatar(account.getAvatar(), onPainted);
    const star = levelStarOf(account);
    if (star && !star.complete) star.addEventListener('load', onPainted, { once: true });
  }

  /** Without an angle they keep looking where they look. */
  update(x: number, y: number, angle = -1): void {
    if (angle >= 0) this.angle = angle;
    [this.x, this.y, this.x2, this.y2] = [x, y, x + 1, y + 1];
    this.leftX = (x - this.y2) * CELL_X;
    this.rightX = (this.x2 - y) * CELL_X;
  }

  /** Changes clothes; the old picture stays until the new one is there. */
  updateAvatar(avatar: Avatar, onPainted = nothing): void {
    const painting = new AvatarPaintCanvas(AvatarPaintTarget.ROOM).setAvatar(avatar);
    this.#painting = painting;
    painting.paint({ hideBgItems: true }, () => {
      if (this.#painting !== painting) return;
      this.#painting = undefined;
      addShadow(painting.getCanvasContext());
      this.#picture = painting.getHtmlCanvasElement();
      onPainted();
    });
  }

  // Who it is

  getUniqueId(): number {
    return this.#accountId + 0.5;
  }

  getAccountId(): number {
    return this.#accountId;
  }

  toString(): string {
    return this.#account ? `avatar{${this.#accountId}}` : 'avatar';
  }

  getInteractionType(): RoomItemInteractionType {
    return RoomItemInteractionType.AVATAR;
  }

  doAction(): void {
    if (this.#account) chats.current?.openOneToOne(this.#account);
  }

  isSpriteDrawnHere(x: number, y: number): boolean {
    const [top, bottom] = [floorPoint(this.x, this.y)[1] - HEIGHT, floorPoint(this.x2, this.y2)[1]];
    return this.leftX <= x && x <= this.rightX && top <= y && y <= bottom;
  }

  insideItemBox(): boolean {
    return true;
  }

  // Painting

  paint(context: CanvasRenderingContext2D, { actionIndicatorItems, snapshot }: RoomPaintParams): void {
    if (!this.#picture) return;
    const [x, y] = floorPoint(this.x, this.y);
    context.save();
    context.translate(x, y + CELL_Y);
    context.save();
    if (this.angle & 1) context.scale(-1, 1);
    if (!snapshot && actionIndicatorItems?.includes(this)) {
      context.shadowColor = GLOW;
      context.shadowBlur = GLOW_BLUR;
    }
    context.drawImage(this.#picture, -FEET[0], -FEET[1]);
    context.restore();
    if (!snapshot && this.#account) paintNameTag(context, this.#account);
    context.restore();
  }

  // What they say

  getBubbleOrigin(): Point {
    const [x, y] = floorPoint(this.x, this.y);
    return [x, y + CELL_Y - BUBBLE_HEIGHT];
  }

  getChatBubbles(): readonly RoomChatBubble[] {
    return this.#bubbles;
  }

  addChatBubble(bubble: RoomChatBubble): void {
    this.#bubbles.unshift(bubble);
    bubble.setAvatar(this);
    this.updateChatBubbles();
  }

  /** Drops what was said long ago, and stacks the rest; true when something has gone. */
  updateChatBubbles(): boolean {
    const since = Date.now() - BUBBLE_TIME;
    const before = this.#bubbles.length;
    this.#bubbles = this.#bubbles.slice(0, MOST_BUBBLES).filter((bubble) => bubble.getCreationTs() >= since);
    for (const [i, bubble] of this.#bubbles.entries()) {
      const newer = this.#bubbles[i - 1];
      if (newer) bubble.setParentBubble(newer);
    }
    return this.#bubbles.length < before;
  }
}

/** On the floor, behind what is painted already. */
function addShadow(context: CanvasRenderingContext2D): void {
  context.save();
  context.resetTransform();
  context.globalCompositeOperation = 'destination-over';
  context.beginPath();
  context.ellipse(FEET[0], FEET[1], 29, 14.5, 0, 0, 2 * Math.PI);
  context.fillStyle = 'rgba(0,0,0,.1)';
  context.fill();
  context.restore();
}
