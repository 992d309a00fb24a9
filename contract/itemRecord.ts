import type { AvatarItemCategory } from './codes/items.ts';
import { DataUtil } from './DataUtil.ts';

/** Bits of an avatar item's record. */
export const ItemFlag = {
  GENDER_GIRL: 1,
  GENDER_BOY: 2,
  GENDER_BOTH: 3,
  GENDER_MASK: 3,
  /** Shoes with this bit put every foot on its toes. */
  HIGH_HEELS: 4,
  /** Worn under what comes later, like trousers under a shirt. */
  PG_TORSO_INNER: 8,
  /** Worn over hair and face. */
  PG_HEAD_OUTER: 16,
  COVERS_GIRL_TOP: 32,
  COVERS_GIRL_PANTS: 64,
  COVERS_BOY_PANTS: 128,
  COVERS_MASK: 224,
  /** The sheet is drawn at twice, or at three times, the figure's size. */
  RESOLUTION_2X: 256,
  RESOLUTION_3X: 512,
} as const;

/** An avatar item as the catalogue holds it. */
export interface ItemRecord {
  category: AvatarItemCategory;
  /** Sum of `ItemFlag`s. */
  flags: number;
  /** Fourteen letters and digits; with the item's id behind it, the name of its sheet. */
  imageKey: string;
  /** For `AvatarSprite.readAllEncodedSprites`. */
  sprites: string;
  /** Size of the sheet in pixels; 0 where a record does not tell. */
  width: number;
  height: number;
}

export function readItemRecord(text: string): ItemRecord {
  const [category = '', flags = '', imageKey = '', sprites = '', size] = text.split(',');
  const [width, digits] = size === undefined ? [0, 0] : DataUtil.readIntSVW(size);
  return {
    category: Number.parseInt(category, 10) as AvatarItemCategory,
    flags: Number.parseInt(flags, 10),
    imageKey,
    sprites,
    width,
    height: size === undefined ? 0 : DataUtil.readIntSVW(size, digits)[0],
  };
}

export function writeItemRecord({ category, flags, imageKey, sprites, width, height }: ItemRecord): string {
  const size = DataUtil.writeIntSVW(width) + DataUtil.writeIntSVW(height);
  return [category, flags, imageKey, sprites, size].join(',');
}
