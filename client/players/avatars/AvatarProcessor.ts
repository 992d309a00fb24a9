import { AvatarItemCategory as Category } from '../../../contract/codes/items.ts';
import type { AvatarSprite } from '../../../contract/AvatarSprite.ts';
import { ItemFlag } from '../../../contract/itemRecord.ts';
import { Mat3 } from '../../../contract/Mat3.ts';
import { type Figure, figureOf, readPose } from '../../../contract/skeleton.ts';
import type { Avatar } from './Avatar.ts';
import { AvatarItem, type Picture } from './AvatarItem.ts';
import { AvatarPaintGroup, type Wearer } from './AvatarPaintGroup.ts';
import { completeOutfit } from './completeOutfit.ts';
import { paintError } from './paintError.ts';
import type { PaintParams } from './PaintParams.ts';
import { groupOf, PaintGroup, parseBoneId, slotOf } from './paintOrder.ts';

/**
 * A dressed figure, sorted once into the order in which it is painted. Pose and face come with each painting, so one
 * processor serves as long as the outfit stays.
 */
export class AvatarProcessor implements Wearer {
  static readonly paintError = paintError;

  /** Why the figure itself cannot be painted: unknown items, no body, no eyes. */
  readonly error: string | null;
  readonly figure: Figure;
  readonly highHeels: boolean;
  readonly hasLipsItem: boolean;
  readonly #items: readonly AvatarItem[];
  readonly #slots: (AvatarPaintGroup | undefined)[] = [];
  /** Held from when they are there: the loader may let a sheet go before the last one has come. */
  readonly #pictures = new Map<AvatarItem, Picture>();

  constructor(avatar: Avatar) {
    const { items, inner, error } = completeOutfit(avatar);
    this.#items = items;
    this.error = error;
    this.figure = figureOf(avatar.getGender());
    this.highHeels = items.some((item) => item.getCategory() === Category.SHOES && item.hasFlag(ItemFlag.HIGH_HEELS));
    this.hasLipsItem = items.some((item) => item.getCategory() === Category.LIPSTICK);
    const body = items.findIndex((item) => item.getCategory() === Category.BODIES);
    for (const [position, item] of items.entries()) {
      for (const sprite of item.getAvatarSpriteArray()) this.#sort(sprite, item, position < inner, position > body);
    }
  }

  /** Ready when true; a text names the sheet that has failed. Asking starts to load what is not there yet. */
  getAllImagesStatus(): boolean | string {
    let status: boolean | string = true;
    for (const item of this.#items) {
      if (this.#pictures.has(item)) continue;
      const state = item.getPaintableImage();
      if (AvatarItem.isFailedMarker(state)) status = state;
      else if (state) this.#pictures.set(item, state);
      else if (status === true) status = false;
    }
    return status;
  }

  pictureOf(item: AvatarItem): Picture | undefined {
    return this.#pictures.get(item);
  }

  /** The context's transform must lead from the figure's own frame to the picture; it is the same afterwards. */
  paint(context: CanvasRenderingContext2D, pose: string, params: PaintParams): void {
    const { a, b, c, d, e, f } = context.getTransform();
    const scene = new Mat3(a, b, c, d, e, f);
    const bones = readPose(this.figure, pose).map((bone) => scene.clone().multiply(bone));
    for (const group of this.#slots) group?.paint(context, bones, this, params);
    scene.setTransformContext(context);
  }

  #sort(sprite: AvatarSprite, item: AvatarItem, isInner: boolean, isAfterBody: boolean): void {
    const { id = 0 } = sprite;
    const bone = parseBoneId(id);
    let group = groupOf(bone);
    if (group === undefined) return;
    if (group === PaintGroup.TORSO && isInner) group = PaintGroup.TORSO_INNER;
    if (group === PaintGroup.HEAD && item.hasFlag(ItemFlag.PG_HEAD_OUTER)) group = PaintGroup.HEAD_OUTER;
    const isFront = bone === 0 && id === 0 ? isAfterBody : id >= 0;
    const slot = slotOf(group, isFront);
    const pieces = (this.#slots[slot] ??= new AvatarPaintGroup(group, isFront));
    pieces.addSprite(bone === 0 ? 0 : id, sprite, item);
  }
}
