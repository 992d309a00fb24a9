import type { AvatarItemCategory } from '../../../contract/codes/items.ts';
import { AvatarSprite } from '../../../contract/AvatarSprite.ts';
import { ItemFlag, readItemRecord } from '../../../contract/itemRecord.ts';
import type { Mat3 } from '../../../contract/Mat3.ts';
import { type Figure, readPose } from '../../../contract/skeleton.ts';
import { AssetLoader } from '../../framework/assets/AssetLoader.ts';
import { RealmUtil } from '../../framework/util/RealmUtil.ts';
import { AvatarPainterMeter } from './AvatarPainterMeter.ts';
import { parseBoneId } from './paintOrder.ts';
import { unpack } from './unpackedSheets.ts';

export type Picture = HTMLImageElement | HTMLCanvasElement | ImageBitmap;

/** Null while it loads, then the picture, or a text that names what has failed. */
export type PictureState = Picture | string | null;

/** Sheets of more than the figure's own size are drawn smaller by this. */
const TRIPLE = 0.33333333;

/** Further out than any piece. */
const FAR = 999_999;

/** Something to wear, or a part of the figure itself: its pieces, and the sheet they are cut from. */
export class AvatarItem {
  readonly #aiid: number;
  readonly #category: AvatarItemCategory;
  readonly #flags: number;
  readonly #checkW: number;
  readonly #checkH: number;
  /** Of a sheet that the asset servers have. */
  readonly #path: string | undefined;
  /** In place of a sheet. */
  readonly #picture: Picture | undefined;
  #isCounted = false;
  /** Packed, until the pieces are asked for: most items of the catalogue never are. */
  #sprites: string | undefined;
  #pieces: readonly AvatarSprite[] | undefined;

  /** The picture is one that is there already, the path of a sheet ("/" and its name), or any address. */
  constructor(
    aiid: number,
    category: AvatarItemCategory,
    flags: number,
    sprites: string,
    picture: Picture | string,
    checkW = 0,
    checkH = 0,
  ) {
    this.#aiid = aiid;
    this.#category = category;
    this.#flags = flags;
    this.#sprites = sprites;
    this.#checkW = checkW;
    this.#checkH = checkH;
    if (typeof picture !== 'string') this.#picture = picture;
    else if (picture.startsWith('/') && !picture.startsWith('/test/')) this.#path = `/ai${picture}`;
    else this.#picture = this.#load(picture);
  }

  /** Reads a record of the catalogue. */
  static parseString(aiid: number | string, record: string): AvatarItem {
    const { category, flags, imageKey, sprites, width, height } = readItemRecord(record);
    return new AvatarItem(Number(aiid), category, flags, sprites, `/${imageKey}${aiid}`, width, height);
  }

  static isFailedMarker(state: unknown): state is string {
    return typeof state === 'string';
  }

  getAiid(): number {
    return this.#aiid;
  }

  getCategory(): AvatarItemCategory {
    return this.#category;
  }

  getFlags(): number {
    return this.#flags;
  }

  hasFlag(flag: number): boolean {
    return (this.#flags & flag) !== 0;
  }

  /** Empty for a picture with an address of its own. */
  getSheetPath(): string {
    return this.#path ?? '';
  }

  /** Packed; nothing once the pieces have been read, unless they were to stay. */
  getSprites(): string | undefined {
    return this.#sprites;
  }

  getAvatarSpriteArray(doNotDeleteSprites = false): readonly AvatarSprite[] {
    if (!this.#pieces) {
      this.#pieces = AvatarSprite.readAllEncodedSprites(this.#sprites ?? '');
      if (!doNotDeleteSprites) this.#sprites = undefined;
    }
    return this.#pieces;
  }

  /** To be asked again until it is there; the first time asks for the sheet. */
  getImage(): PictureState {
    if (this.#path) {
      const servers = RealmUtil.get().getAssetServers();
      const sheet = AssetLoader.get().getImageNonBlocking(this.#path, servers, this.#checkW, this.#checkH);
      return sheet === false ? String(this.#aiid) : sheet;
    }
    const picture = this.#picture ?? null;
    if (picture instanceof HTMLImageElement) {
      if (!picture.complete) return null;
      if (!picture.naturalWidth || !picture.naturalHeight) return String(this.#aiid);
      if (!this.#isCounted) AvatarPainterMeter.countLoaded(`[${this.#aiid}]`, picture.src);
      this.#isCounted = true;
    }
    return picture;
  }

  /** As `getImage`, but unpacked, so that drawing it takes no time. */
  getPaintableImage(): PictureState {
    const picture = this.getImage();
    return picture instanceof HTMLImageElement ? unpack(picture) : picture;
  }

  /** How many pixels of the sheet make one unit of the figure. */
  getResolution(): 1 | 2 | 3 {
    if (this.hasFlag(ItemFlag.RESOLUTION_2X)) return 2;
    return this.hasFlag(ItemFlag.RESOLUTION_3X) ? 3 : 1;
  }

  /** Factor from pixels of the sheet to units of the figure. */
  getScale(): number {
    return { 1: 1, 2: 0.5, 3: TRIPLE }[this.getResolution()];
  }

  /** The box around all pieces when a figure in this pose wears them, as a sprite without a point to hang on. */
  getBounds(scene: Mat3, pose: string, figure: Figure, doNotDeleteSprites = false): AvatarSprite {
    const bones = readPose(figure, pose);
    let [left, top, right, bottom] = [FAR, FAR, -FAR, -FAR];
    for (const { id = 0, sw, sh, dx, dy } of this.getAvatarSpriteArray(doNotDeleteSprites)) {
      const bone = bones[parseBoneId(id)];
      if (!bone) continue;
      const placed = scene.clone().multiply(bone).scale(this.getScale(), this.getScale()).translate(-dx, -dy);
      for (const corner of [0, 1, 2, 3]) {
        const [x, y] = placed.transformVector(corner & 1 ? sw : 0, corner & 2 ? sh : 0);
        [left, top, right, bottom] = [Math.min(left, x), Math.min(top, y), Math.max(right, x), Math.max(bottom, y)];
      }
    }
    return new AvatarSprite(left, top, right - left, bottom - top, 0, 0);
  }

  #load(address: string): HTMLImageElement {
    const picture = new Image();
    picture.crossOrigin = 'anonymous'; // or no canvas that it is drawn on could be read
    picture.onerror = () => console.log(`AvatarItem(${this.#aiid}) failed loading ${address}`);
    picture.src = address;
    AvatarPainterMeter.countLoading();
    return picture;
  }
}
