import { DefaultAvatarItemType as Type } from '../../../../contract/codes/items.ts';
import { PackedItems } from '../../../../contract/packedItems.ts';
import { AvatarItem } from '../AvatarItem.ts';
import { AvatarItemFactory } from '../AvatarItemFactory.ts';
import { FIXED_ITEMS } from '../defaultItems.ts';

/** Starts the catalogue from packed records, without a realm. Sheets still come from the page's own host. */
export function fillWardrobe(packedItems: string): void {
  const items = new PackedItems(packedItems);
  AvatarItemFactory.initLocalLookup({
    getItem(aiid) {
      const record = items.get(aiid);
      return record ? AvatarItem.parseString(aiid, record) : null;
    },
    defaultItemAiids: {
      ...FIXED_ITEMS,
      [Type.GIRL_UNDERWEAR_TOP]: 10,
      [Type.GIRL_UNDERWEAR_PANTS]: 9,
      [Type.BOY_UNDERWEAR_PANTS]: 11,
      [Type.GIRL_MAKEUP]: 4,
      [Type.BOY_MAKEUP]: 5,
    },
  });
}
