import { AvatarItemCategory, type AvatarGender } from '../../contract/codes/items.ts';
import { writeAvatarString } from '../../contract/avatarString.ts';
import type { StarterItem } from '../../contract/createaccount.ts';
import { ItemFlag, readItemRecord } from '../../contract/itemRecord.ts';
import { inPaintOrder } from '../../contract/starterItems.ts';
import { recordOf, starters } from '../items/catalogue.ts';

const { BODIES, EYES } = AvatarItemCategory;

/** What newcomers choose from, in the order in which they see it. */
export const STARTER_ITEMS: readonly StarterItem[] = starters.map((aiid) => {
  const { category, flags } = readItemRecord(recordOf(aiid) ?? '');
  return { aiid, category, gender: (flags & ItemFlag.GENDER_MASK) as AvatarGender };
});

/** The figure as the newcomer has seen it, as accounts hold it. What is not offered is left out, and nobody comes without eyes or body. */
export function newcomersAvatar(gender: AvatarGender, aiids: readonly number[], poseId: number): string {
  const offered = STARTER_ITEMS.filter((item) => item.gender & gender);
  const worn = new Map<number, StarterItem>();
  for (const category of [EYES, BODIES]) {
    const first = offered.find((item) => item.category === category);
    if (first) worn.set(category, first);
  }
  for (const aiid of aiids) {
    const item = offered.find((one) => one.aiid === aiid);
    if (!item) continue;
    worn.delete(item.category); // one of each kind, in the place of the last
    worn.set(item.category, item);
  }
  const itemIds = inPaintOrder([...worn.values()], ({ category }) => category).map(({ aiid }) => aiid);
  return JSON.stringify({ avatarString: writeAvatarString({ gender, poseId, itemIds }) });
}
