import { AvatarGender, AvatarItemCategory as Category } from '../../../contract/codes/items.ts';
import type { AvatarSprite } from '../../../contract/AvatarSprite.ts';
import type { Mat3 } from '../../../contract/Mat3.ts';
import type { Figure } from '../../../contract/skeleton.ts';
import { showAlert } from '../../framework/dialogs/showAlert.ts';
import { BrowserSupport } from '../../framework/environment/BrowserSupport.ts';
import type { AvatarItem, Picture } from './AvatarItem.ts';
import { hasChromeClipBug } from './clipFault.ts';
import type { PaintParams } from './PaintParams.ts';
import { PaintGroup, parseBoneId } from './paintOrder.ts';

/** One piece of an item, and the bone it hangs on. */
interface Piece {
  spriteId: number;
  sprite: AvatarSprite;
  item: AvatarItem;
  bone: number;
}

/** What pieces must know of the whole figure. */
export interface Wearer {
  figure: Figure;
  highHeels: boolean;
  hasLipsItem: boolean;
  /** Nothing for a sheet that is not there. */
  pictureOf(item: AvatarItem): Picture | undefined;
}

/** Pieces of the head: open eyes, closed eyes, and the first mouth. What lies behind the head has the same, negative. */
const OPEN_EYES = 100;
const CLOSED_EYES = 101;
const FIRST_LIPS = 102;
const LAST_LIPS = 108;

const FEET = [4, 11];

/** Their pieces of the head show either open or closed eyes. */
const BLINKING: Category[] = [Category.BODIES, Category.EYES, Category.EYE_CONTACTS, Category.EYE_MAKEUP];
const EYES: Category[] = [Category.EYES, Category.EYE_CONTACTS];

/** The white of both eyes, around the joint of the head, and how far the eyes move in it. */
const EYE_WHITE: Record<Figure, [x: number, y: number, width: number, height: number]> = {
  [AvatarGender.GIRL]: [-73, -90, 172, 49],
  [AvatarGender.BOY]: [-73, -90, 168, 45],
};
const EYE_SHIFT = 8;

/** Items whose pieces the browser has refused to draw: one alert for each is enough. */
const refused = new Set<AvatarItem>();

/** What lies on one part of a figure, on one side of it, from the bottom to the top. */
export class AvatarPaintGroup {
  readonly #groupId: PaintGroup;
  readonly #isFront: boolean;
  readonly #pieces: Piece[] = [];
  readonly #isIos = BrowserSupport.get().isIos();

  constructor(groupId: PaintGroup, isFront: boolean) {
    this.#groupId = groupId;
    this.#isFront = isFront;
  }

  /** What is worn later lies further out, on both sides of the body. */
  addSprite(spriteId: number, sprite: AvatarSprite, item: AvatarItem): void {
    const piece = { spriteId, sprite, item, bone: parseBoneId(spriteId) };
    if (this.#isFront) this.#pieces.push(piece);
    else this.#pieces.unshift(piece);
  }

  /** `bones` lead from each bone to the pixels of the picture. */
  paint(context: CanvasRenderingContext2D, bones: readonly Mat3[], wearer: Wearer, params: PaintParams): void {
    for (const piece of this.#pieces) {
      const picture = this.#isShown(piece, wearer, params) && wearer.pictureOf(piece.item);
      if (!picture) continue;
      bones[piece.bone]?.setTransformContext(context);
      if (EYES.includes(piece.item.getCategory())) this.#drawEyes(context, picture, piece, wearer.figure, params);
      else this.#draw(context, picture, piece);
    }
  }

  #isShown({ spriteId, item, bone }: Piece, wearer: Wearer, params: PaintParams): boolean {
    const id = Math.abs(spriteId);
    if (this.#groupId === PaintGroup.HEAD) {
      const hidden = params.closedEyes || params.offline ? OPEN_EYES : CLOSED_EYES;
      if (id === hidden && BLINKING.includes(item.getCategory())) return false;
      if (id < FIRST_LIPS || id > LAST_LIPS) return true;
      return id === (params.lipsId || FIRST_LIPS) && !(wearer.hasLipsItem && item.getCategory() === Category.BODIES);
    }
    if (bone === 0) return !params.hideBgItems;
    const isStandard = id % 10 === 0;
    return FEET.includes(bone) && wearer.highHeels ? !isStandard : isStandard;
  }

  /** Eyes lie on their white and never leave it. */
  #drawEyes(
    context: CanvasRenderingContext2D,
    picture: Picture,
    piece: Piece,
    figure: Figure,
    { eyeAngle }: PaintParams,
  ): void {
    context.save();
    context.fillStyle = 'white';
    context.fillRect(...EYE_WHITE[figure]);
    if (!hasChromeClipBug()) {
      context.beginPath();
      context.rect(...EYE_WHITE[figure]);
      context.clip();
      if (eyeAngle) context.translate(EYE_SHIFT * Math.cos(eyeAngle), EYE_SHIFT * Math.sin(eyeAngle));
    }
    this.#draw(context, picture, piece);
    context.restore();
  }

  #draw(context: CanvasRenderingContext2D, picture: Picture, { sprite, item }: Piece): void {
    const { sx, sy, sw, sh, dx, dy } = sprite;
    const scale = item.getScale();
    const place = [-dx * scale, -dy * scale, sw * scale, sh * scale] as const;
    if (this.#isIos) {
      drawThroughClip(context, picture, place, sprite, scale);
      return;
    }
    try {
      context.drawImage(picture, sx, sy, sw, sh, ...place);
    } catch (error) {
      if (refused.has(item)) return;
      refused.add(item);
      const size = `img.w=${picture.width}, img.h=${picture.height}`;
      const fields = `sx=${sx}, sy=${sy}, sw=${sw}, sh=${sh}, dx=${dx}, dy=${dy}`;
      showAlert(`aiid=${item.getAiid()}, ${size}, ${fields}: ${String(error)}`);
    }
  }
}

/** The same picture without cutting a piece from its sheet: web views of older iOS cut large sheets at the wrong place. */
function drawThroughClip(
  context: CanvasRenderingContext2D,
  picture: Picture,
  place: readonly [x: number, y: number, width: number, height: number],
  { sx, sy }: AvatarSprite,
  scale: number,
): void {
  context.save();
  context.beginPath();
  context.rect(...place);
  context.clip();
  const [x, y] = place;
  context.drawImage(picture, x - sx * scale, y - sy * scale, picture.width * scale, picture.height * scale);
  context.restore();
}
