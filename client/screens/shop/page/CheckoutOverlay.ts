/*
 * Shows the basket as tiles with totals and leads from there to the purchase. Anything removed
 * from the collection, by whatever way, loses its tile and changes the totals. The buy button runs
 * through `#press`, which may ask for confirmation, to `#pay`, which splits the price, checks that
 * it is affordable and hands it to the `buy` callback. The overlay itself sends nothing to the
 * server.
 */
import { DimmingMode } from '../../../../contract/codes/interface.ts';
import { showConfirm } from '../../../framework/dialogs/showConfirm.ts';
import type { ElementSet } from '../../../framework/dom/ElementSet.ts';
import type { Sid } from '../../../framework/lists/RowSequence.ts';
import { CenteredOverlay } from '../../../framework/overlays/CenteredOverlay.ts';
import { part, template } from '../../../framework/pages/template.ts';
import { Lumt } from '../../../framework/texts/Lumt.ts';
import { EventUtil } from '../../../framework/util/EventUtil.ts';
import { ClientContext } from '../../../players/accounts/ClientContext.ts';
import { affords, type Price } from '../../../players/accounts/purchase.ts';
import type { CollectionView, DressUpItemCollection } from '../../../players/items/DressUpItemCollection.ts';
import { DressUpItemDataStore } from '../../../players/items/DressUpItemDataStore.ts';
import type { ShopAvatarItemData } from '../../../players/items/ShopAvatarItemData.ts';
import { type Basket, ShopItemView } from './ShopItemView.ts';

const getCheckoutTemplate$ = template('.checkoutOverlay');

type Items = DressUpItemCollection<ShopAvatarItemData>;

const sumOf = (items: readonly ShopAvatarItemData[], priceOf: (item: ShopAvatarItemData) => number): number =>
  items.reduce((sum, item) => sum + priceOf(item), 0);

/**
 * All three amounts are present, even when zero; room vouchers have no part in this purchase.
 */
export type SplitPrice = Required<Omit<Price, 'roomVouchers'>>;

/** How the basket is paid: vouchers come first, but they pay only for what is new. */
export function split(items: readonly ShopAvatarItemData[], vouchers: number): SplitPrice {
  const diamonds = sumOf(items, (item) => item.getDiamondPrice());
  const fresh = items.filter((item) => !item.is2ndHandShopItem());
  // Second-hand things count in the diamonds but not in this limit. With a new thing at 30, a
  // second-hand one at 20 and 40 vouchers, 30 vouchers are used and 20 diamonds remain. With 10
  // vouchers it is 10 and 40.
  const shopVouchers = Math.min(
    vouchers,
    sumOf(fresh, (item) => item.getDiamondPrice()),
  );
  return {
    diamonds: diamonds - shopVouchers,
    sapphires: sumOf(items, (item) => item.getSapphirePrice()),
    shopVouchers,
  };
}

/** What lies in the basket, what it costs, and the button that buys it. */
export class CheckoutOverlay implements CollectionView<ShopAvatarItemData> {
  readonly #items: Items;
  readonly #buy: (price: SplitPrice) => void;
  readonly #$content = getCheckoutTemplate$();
  /**
   * Keyed by the list id of the item, by which a removed item finds its tile.
   */
  readonly #tiles: Map<Sid, ShopItemView>;
  readonly #overlay: CenteredOverlay;

  constructor(items: Items, basket: Basket, buy: (price: SplitPrice) => void) {
    this.#items = items;
    this.#buy = buy;
    const $list = part(this.#$content, '.checkoutOverlay-content');
    this.#tiles = new Map(
      items.getCollectionItems().map((item) => {
        const tile = ShopItemView.createForCheckoutOverlay(item, basket);
        $list.append(tile.$element);
        return [item.getSlistId(), tile];
      }),
    );
    this.#showTotals();
    items.addView(this);

    this.#overlay = new CenteredOverlay(this.#$content, DimmingMode.ALL, {
      shouldCenterBelowTopBar: true,
      keepTopbarAlwaysOpen: true,
      topAlignUnderTopBarDynamicW320: true,
      closesOnBack: true,
      // The close button and "Back" both end here, so views are released in one place.
      onClose: () => this.#close(),
    });
    part(this.#$content, '.checkoutOverlay-header-closeBtn').on('click', () => this.#overlay.closeOnlyThis());
    part(this.#$content, '.checkoutOverlay-footer-buyBtn').on('click', () => this.#press());
    this.#overlay.open();
  }

  /** Taken out here, or bought by somebody else meanwhile. */
  updateRemoved(item: ShopAvatarItemData): void {
    const tile = this.#tiles.get(item.getSlistId());
    // Forgotten here, so that `#close` does not release the same tile again.
    this.#tiles.delete(item.getSlistId());
    tile?.removeView();
    tile?.$element.remove();
    this.#showTotals();
  }

  #close(): void {
    // The collection outlives the overlay and would otherwise go on reporting removals to it.
    this.#items.removeView(this);
    for (const tile of this.#tiles.values()) tile.removeView();
  }

  #showTotals(): void {
    const items = this.#items.getCollectionItems();
    // Zero vouchers on purpose of display: the totals show the full price, and vouchers come off
    // only in `#pay`.
    const { diamonds, sapphires } = split(items, 0);
    // The last thing may have gone to somebody else.
    part(this.#$content, '.checkoutOverlay-footer-buyBtn').attr('disabled', items.length > 0 ? null : '');
    this.#showTotal(part(this.#$content, '.checkoutOverlay-footer-diamondPrice'), diamonds);
    this.#showTotal(part(this.#$content, '.checkoutOverlay-footer-sapphirePrice'), sapphires);
  }

  #showTotal($total: ElementSet, total: number): void {
    $total.toggleClass('hidden', total === 0);
    part($total, '.number').text(total);
  }

  #press(): void {
    const store = DressUpItemDataStore.get();
    // A single thing that the player already owns is enough to ask first.
    if (!this.#items.getCollectionItems().some((item) => store.isShopItemInWardrobe(item))) this.#pay();
    else showConfirm(Lumt.get(2614), Lumt.get(2613), Lumt.get(2615), Lumt.get(1035), () => this.#pay());
  }

  #pay(): void {
    // Comes before everything else, so that a quick second press does not buy twice.
    if (EventUtil.clickSpam()) return;
    // Read at the moment of paying; without client data there are no vouchers to use.
    const vouchers = ClientContext.get().getClientData()?.getShopVoucherCurrency() ?? 0;
    const price = split(this.#items.getCollectionItems(), vouchers);
    // When the price is too high nothing is bought and the overlay stays open with the basket as
    // it was.
    if (!affords(price)) return;
    this.#buy(price);
    // Also takes along whatever has opened on top of this overlay.
    this.#overlay.closeAllAboveIncludingThis();
  }
}
