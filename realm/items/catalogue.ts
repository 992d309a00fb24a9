import { loadItems } from '../../art/catalogue/items.ts';
import type { ItemChunk } from '../../contract/items.ts';
import { type AvatarGender, type AvatarItemCategory, DefaultAvatarItemType } from '../../contract/codes/items.ts';
import { readItemRecord } from '../../contract/itemRecord.ts';
import { PackedItems } from '../../contract/packedItems.ts';

const CHUNK = 1000;

/** What every figure wears where nothing else covers it. */
const DEFAULTS = {
  [DefaultAvatarItemType.GIRL_UNDERWEAR_TOP]: 10,
  [DefaultAvatarItemType.GIRL_UNDERWEAR_PANTS]: 9,
  [DefaultAvatarItemType.BOY_UNDERWEAR_PANTS]: 11,
  [DefaultAvatarItemType.GIRL_MAKEUP]: 4,
  [DefaultAvatarItemType.BOY_MAKEUP]: 5,
};

const { all, designs, outfits, runs, starters } = await loadItems();
const items = new PackedItems(all);
const lastId = Math.max(...[...items.categories()].map(([id]) => id));

/** Avatar strings of people who are dressed from the catalogue, and the ids of what newcomers choose from. */
export { designs, outfits, runs, starters };

export const recordOf = (id: number): string | undefined => items.get(id);

/** The category of something that there is. */
export const categoryOf = (id: number): AvatarItemCategory => readItemRecord(recordOf(id) ?? '').category;

/** Whether it can be worn by this gender. */
export const fits = (id: number, gender: AvatarGender): boolean =>
  (readItemRecord(recordOf(id) ?? '').flags & gender) !== 0;

/**
 * A thousand items, as clients ask for them. Chunk 0 names the others. It is asked for at each start, also by clients
 * that ship with its items, so those come with chunk 1.
 */
export function chunk(id: number): ItemChunk {
  const avatarItemData: ItemChunk['avatarItemData'] = {};
  // A client can ask for any number, also for one so large that counting on from it gets nowhere.
  const [first, end] = [id === 1 ? 0 : Math.max(id * CHUNK, 0), id === 0 ? 0 : Math.min((id + 1) * CHUNK, lastId + 1)];
  for (let aiid = first; aiid < end; aiid++) {
    const record = recordOf(aiid);
    if (record) avatarItemData[aiid] = record;
  }
  const answer = { ceparams: { id }, avatarItemData };
  if (id !== 0) return answer;
  const otherChunkIds = Array.from({ length: Math.floor(lastId / CHUNK) }, (_, i) => i + 1);
  return { ...answer, otherChunkIds, defaultAvatarItemData: DEFAULTS };
}
