import { DressUpUpdateType } from '../../../../contract/codes/items.ts';
import type { WardrobeItemData } from '../../../players/items/WardrobeItemData.ts';
import { askToStopSelling, offerToPlayers } from '../../../players/market/price/sales.ts';
import { paintItem } from './ItemPicture.ts';

/** For how many diamonds something is offered, unless its owner thinks otherwise. */
const FIRST_PRICE = 10;

function mark(item: WardrobeItemData, isForSale: boolean): void {
  item.setIsForSale(isForSale);
  item.updateViews(DressUpUpdateType.DATA_UPDATE);
}

/** Asks for which price something is offered to other players. */
export function setForSale(item: WardrobeItemData): void {
  const look = { picture: paintItem(item), least: { diamonds: 1, sapphires: 1 }, start: FIRST_PRICE };
  offerToPlayers('wardrobe.item.sell', item.getUniqueItemId(), look, () => mark(item, true));
}

export const cancelSale = (item: WardrobeItemData): void =>
  askToStopSelling('wardrobe.item.cancelsale', item.getUniqueItemId(), () => mark(item, false));
