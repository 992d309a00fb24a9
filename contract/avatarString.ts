import { AvatarGender } from './codes/items.ts';
import { DataUtil } from './DataUtil.ts';

/** What an avatar string holds. Strings of the wardrobe name owned pieces, by ids of their own, in the same form. */
export interface Outfit {
  gender: AvatarGender;
  poseId: number;
  /** In wearing order. */
  itemIds: number[];
}

/** Standing poses; 0 sleeps, and is never written. */
export const POSE_IDS = { first: 1, last: 5 };

/** The low 19 bits of what the items and the first value make together. */
const checksum = (itemIds: readonly number[], first: number): number =>
  (itemIds.reduce((sum, id) => sum + id, 0) - first) & 0x7ffff;

/** Fails for a text that was cut off or changed. What nobody wears, such as a third gender, is read as it stands. */
export function readAvatarString(text: string): Outfit {
  const values: number[] = [];
  let position = 0;
  while (position < text.length) {
    const [value, digits] = DataUtil.readIntSVW(text, position);
    values.push(value);
    position += digits;
  }
  const sum = values.pop();
  const [first = 0, ...itemIds] = values;
  const isWhole = values.length > 0 && position === text.length && /^[A-Za-z0-9+/]+$/.test(text);
  if (!isWhole || sum !== checksum(itemIds, first)) throw new Error(`Checksum error on avatarString: ${text}`);
  return { gender: ((first >> 4) & 3) as AvatarGender, poseId: first & 15, itemIds };
}

export function writeAvatarString({ gender, poseId, itemIds }: Readonly<Outfit>): string {
  if (gender !== AvatarGender.GIRL && gender !== AvatarGender.BOY) {
    throw new Error(`Unsupported avatar gender: ${gender}`);
  }
  if (poseId < POSE_IDS.first || poseId > POSE_IDS.last) throw new Error(`Unsupported poseId: ${poseId}`);
  const first = gender * 16 + poseId;
  return [first, ...itemIds, checksum(itemIds, first)].map(DataUtil.writeIntSVW).join('');
}
