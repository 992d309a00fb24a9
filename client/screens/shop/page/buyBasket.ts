/*
 * Turns an agreed basket into one purchase and passes the result on. The new things go into the
 * data store first, then the views of the shop items learn that they are owned, and last the
 * caller hears of it, so `onBought` can rely on the store.
 */
import { DressUpUpdateType } from '../../../../contract/codes/items.ts';
import { buyFromPlayer } from '../../../players/market/buyFromPlayer.ts';
import { DressUpItemDataStore } from '../../../players/items/DressUpItemDataStore.ts';
import type { ShopAvatarItemData } from '../../../players/items/ShopAvatarItemData.ts';
import type { SplitPrice } from './CheckoutOverlay.ts';

interface Outcome {
  onBought: () => void;
  /** The money is back. */
  onRefused: () => void;
  /** However it ends. */
  onEnd: () => void;
}

/** Buys what lay in the basket when its price was agreed to. Wherever the player goes meanwhile, it counts. */
export function buyBasket(items: readonly ShopAvatarItemData[], price: SplitPrice, outcome: Outcome): void {
  // A copy, because the basket may change before the answer comes, and the answer must apply to
  // what was paid for.
  const bought = [...items];
  const { diamonds, sapphires, shopVouchers } = price;
  // The price includes the vouchers: 120 diamonds and 30 vouchers are sent as a diamond price of
  // 150, with the 30 named separately to `buyFromPlayer`.
  buyFromPlayer({
    name: 'shop.items.buy',
    price: { diamonds: diamonds + shopVouchers, sapphires },
    shopVouchers,
    isPaidAtOnce: true,
    // New things are named by the id of the chosen colour, those of other players by the details
    // of their offer.
    request: (sum, paysFee) => ({
      items: bought.filter((item) => !item.is2ndHandShopItem()).map((item) => item.getSelectedColorAiid()),
      moreItems: bought.filter((item) => item.is2ndHandShopItem()).map((item) => item.get2ndHandShopInfo()),
      diamondPrice: sum.diamonds,
      sapphirePrice: sum.sapphires,
      ...(paysFee && { payfee: true }),
    }),
    onDone({ wItems }) {
      for (const thing of wItems) DressUpItemDataStore.get().createOrUpdateWardrobeItemData(thing);
      for (const item of bought) item.updateViews(DressUpUpdateType.ITEM_OWNED);
      outcome.onBought();
    },
    onRefused: outcome.onRefused,
    onEnd: outcome.onEnd,
  });
}
