import { DressUpUpdateType } from '../../../../contract/codes/items.ts';
import { showConfirm } from '../../../framework/dialogs/showConfirm.ts';
import { tellRefusal } from '../../../framework/dialogs/tellRefusal.ts';
import { pavrin } from '../../../framework/pavrin.ts';
import { Lumt } from '../../../framework/texts/Lumt.ts';
import { EventUtil } from '../../../framework/util/EventUtil.ts';
import type { WardrobeItemData } from '../../../players/items/WardrobeItemData.ts';
import { PriceDialog } from '../../../players/market/price/PriceDialog.ts';
import { paintItem } from './ItemPicture.ts';

/** For how many diamonds something is offered, unless its owner thinks otherwise. */
const FIRST_PRICE = 10;

function mark(item: WardrobeItemData, isForSale: boolean): void {
  item.setIsForSale(isForSale);
  item.updateViews(DressUpUpdateType.DATA_UPDATE);
}

/** Asks for which price something is offered to other players. */
export function setForSale(item: WardrobeItemData): void {
  new PriceDialog({
    picture: paintItem(item),
    least: { diamonds: 1, sapphires: 1 },
    start: FIRST_PRICE,
    sell: ({ diamonds, sapphires }, onSold) => {
      pavrin.getGlobalPage().pipeRequest(
        'wardrobe.item.sell',
        { uiid: item.getUniqueItemId(), d: diamonds, s: sapphires },
        () => {
          onSold();
          mark(item, true);
        },
        (_handle, refusal) => tellRefusal(refusal),
      );
    },
  });
}

export function cancelSale(item: WardrobeItemData): void {
  const cancel = () => {
    if (EventUtil.clickSpam()) return;
    pavrin.getGlobalPage().pipeRequest(
      'wardrobe.item.cancelsale',
      { uiid: item.getUniqueItemId() },
      () => mark(item, false),
      (_handle, refusal) => tellRefusal(refusal),
    );
  };
  showConfirm(Lumt.get(3375), Lumt.get(2883), Lumt.get(1073), Lumt.get(1074), cancel);
}
