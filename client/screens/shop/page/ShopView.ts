/*
 * Runs the shop page: it fills a basket with what is tried on, shows it on the figure and sends it
 * off to be bought. One basket collection is shared by the layering, the figure, the bag and the
 * checkout, so a change through the Basket methods reaches them all. Control goes from collection
 * to category to list: #choose sets the collection, #showDefaultCategory picks a category, and
 * #showCategory loads its tiles. Much of this waits for answers, so late callbacks test whether
 * the page is closed before they touch it.
 */
import {
  AvatarItemCategory,
  AvatarItemCategoryShopExcluded,
  AvatarItemType,
  ItemLayerMoveState,
} from '../../../../contract/codes/items.ts';
import { showAlertUsingSimpleTextOverlay } from '../../../framework/dialogs/showConfirm.ts';
import type { ElementSet } from '../../../framework/dom/ElementSet.ts';
import { LayoutTarget } from '../../../framework/environment/LayoutTarget.ts';
import { part } from '../../../framework/pages/template.ts';
import { pavrin } from '../../../framework/pavrin.ts';
import { ClientContext } from '../../../players/accounts/ClientContext.ts';
import { CollectionButtons } from '../../../players/items/buttons/CollectionButtons.ts';
import { DressUpItemCollection } from '../../../players/items/DressUpItemCollection.ts';
import { DressUpItemDataStore } from '../../../players/items/DressUpItemDataStore.ts';
import { DressUpItemLayering } from '../../../players/items/DressUpItemLayering.ts';
import type { ItemCollection } from '../../../players/items/ItemCollection.ts';
import { ItemCollectionController } from '../../../players/items/ItemCollectionController.ts';
import { greetFrom } from '../../../players/items/openAdvert.ts';
import type { ShopAvatarItemData } from '../../../players/items/ShopAvatarItemData.ts';
import type { WardrobeItemData } from '../../../players/items/WardrobeItemData.ts';
import { openFilters } from '../../../players/market/openFilters.ts';
import { VideoOnDemandButton } from '../../ads/VideoOnDemandButton.ts';
import { mainMenu } from '../../mainmenu/slot.ts';
import { dressUpPage } from '../slot.ts';
import { AvatarView } from './AvatarView.ts';
import { buyBasket } from './buyBasket.ts';
import { categoriesFor } from './categories.ts';
import { CategoryButtons } from './CategoryButtons.ts';
import { CheckoutBag } from './CheckoutBag.ts';
import { CheckoutOverlay, type SplitPrice } from './CheckoutOverlay.ts';
import type { Screen } from './DressUpController.ts';
import { DressUpItemCollectionView } from './DressUpItemCollectionView.ts';
import { LayerButtons } from './LayerButtons.ts';
import { type Basket, ShopItemView } from './ShopItemView.ts';
import { VoucherCounter } from './VoucherCounter.ts';

/** Where somebody who has looked for a collection that is gone finds everything else. */
const GONE_LUMT = 2136;

/** Where the page begins. */
interface Wanted {
  collectionId: number | undefined;
  category: AvatarItemCategory | undefined;
}

/** The fitting room: everything can be tried on. What is tried on lies in the basket. */
export class ShopView implements Basket, Screen {
  readonly #$page: ElementSet;
  /**
   * Created with the field, before the constructor body hands it to the parts that share it.
   */
  readonly #basket = new DressUpItemCollection<ShopAvatarItemData>();
  readonly #layering: DressUpItemLayering;
  readonly #avatar: AvatarView;
  readonly #layers: LayerButtons;
  readonly #list: DressUpItemCollectionView<ShopAvatarItemData>;
  readonly #categories: CategoryButtons;
  readonly #bag: CheckoutBag;
  readonly #vouchers: VoucherCounter;
  readonly #$filter: ElementSet;
  #collections: CollectionButtons | undefined;
  /**
   * Read whenever a category is shown, so it has to be set before the list is filled.
   */
  #collection: ItemCollection | undefined;
  /** What was paid, until there is an answer. */
  #paid: readonly ShopAvatarItemData[] = [];
  #isClosed = false;

  constructor($page: ElementSet, worn: DressUpItemCollection<WardrobeItemData>, wanted: Wanted) {
    const basket = this.#basket;
    this.#$page = $page;
    // The order matters from here: the figure needs the layering, and the layer buttons need both.
    this.#layering = DressUpItemLayering.createDressUpItemLayeringForShop(basket, worn);
    this.#avatar = new AvatarView(part($page, '.dressUp-view-mainArea-avatarView'), this.#layering, true);
    this.#avatar.watch(basket);
    this.#layers = new LayerButtons($page, this.#layering, this.#avatar);
    this.#list = new DressUpItemCollectionView<ShopAvatarItemData>(
      part($page, '.dressUp-view-subCategoryArea-itemList'),
      AvatarItemType.SHOP_ITEM,
      (item) => ShopItemView.createForItemList(item, this),
    );
    const offered = categoriesFor(ClientContext.get().getClientData()?.getGender()).filter(
      (category) => !AvatarItemCategoryShopExcluded.includes(category),
    );
    this.#categories = new CategoryButtons(part($page, '.dressUp-view-subCategoryArea-btns'), {
      categories: offered,
      locked: offered,
      onPress: (category) => this.#showCategory(category),
    });
    this.#bag = new CheckoutBag(part($page, '.dressUp-view-mainArea-checkoutBag'), basket, () => {
      // The overlay gets this view as its basket, so taking something out there also updates the
      // figure's layer buttons.
      new CheckoutOverlay(basket, this, (price) => this.#buy(price));
    });
    this.#vouchers = new VoucherCounter(part($page, '.dressUp-view-mainArea-shop-voucher-currency-container'));
    this.#$filter = part($page, '.shopSettingsBtn').on('click', () => this.#openFilters());
    if (!LayoutTarget.w320.isActive()) {
      new VideoOnDemandButton(part($page, '.dressUp-view-mainArea-adkivo-buttonWrapper')); // phones have it in their bar
    }
    pavrin.getPage().addPipeListener('shop.push.item', (_handle, push) => {
      if (push.action === 'secondhand.remove')
        this.#takeOut(basket.getCollectionItems().filter((item) => item.getSlistId() === push.uiid));
    });
    this.#list.setLoading();
    DressUpItemDataStore.get().addNotifyCallbackOnCacheReady(() => {
      // The offers may become ready after the player has left; opening then would fill a page
      // already destroyed.
      if (!this.#isClosed) this.#open(wanted);
    });
  }

  /** The collections stand there as soon as the offers have come. */
  #open({ collectionId, category }: Wanted): void {
    const controller = ItemCollectionController.get();
    this.#collections = new CollectionButtons(part(this.#$page, '.dressUp-view-collectionArea-btns'), (collection) => {
      if (collection.isFakeSecondHandShopCollection()) this.#showSecondHandShop(collection);
      else this.#showCollection(collection);
    });
    // No id gives undefined, an unknown id gives null. The difference counts below: null is
    // something that was asked for and is gone, so it brings the notice, while undefined stays
    // silent.
    const wanted = collectionId === undefined ? undefined : controller.getItemCollectionOrNull(collectionId);
    // Tested before the check for items, because the second-hand offers are loaded only
    // afterwards. The wanted category isn't used on this path.
    if (wanted?.isFakeSecondHandShopCollection()) {
      this.#showSecondHandShop(wanted);
      return;
    }
    const isThere = wanted?.hasAvatarItems() ?? false;
    if (wanted !== undefined && !isThere) showAlertUsingSimpleTextOverlay(GONE_LUMT);
    // A collection that is gone or empty leads to the one with everything, still with the wanted
    // category.
    this.#showCollection(wanted && isThere ? wanted : controller.getAllCollection(), category);
  }

  destroy(): void {
    // Comes first, so that anything which answers during or after the teardown already sees a
    // closed page.
    this.#isClosed = true;
    this.#categories.destroy();
    this.#collections?.destroy();
    this.#list.closeView();
    this.#layering.closeViews();
    this.emptyBasket();
    this.#avatar.destroy();
  }

  // Collections

  #choose(collection: ItemCollection): void {
    this.#collection = collection;
    this.#collections?.select(collection);
    this.#$filter.toggleClass('hidden', !collection.isFakeSecondHandShopCollection());
  }

  #showCollection(collection: ItemCollection, category?: AvatarItemCategory): void {
    this.#choose(collection);
    for (const known of categoriesFor(undefined)) {
      // A category without an entry counts as empty: its button is hidden and its counter blank.
      // With three offers, one of them new, the button shows an exclamation mark.
      const offers = collection.avatarShopCategoryCache.get(known) ?? [];
      this.#categories.setHidden(known, offers.length === 0);
      this.#categories.setCounter(known, offers.some((offer) => offer.isNew()) ? '!' : '');
    }
    // Runs after the loop, since it chooses among the categories that the loop has just hidden or
    // shown.
    this.#showDefaultCategory(category);
    greetFrom(collection);
  }

  /** It keeps the categories of the collection before. */
  #showSecondHandShop(market: ItemCollection): void {
    this.#choose(market);
    // Closes the old row at once, so no tiles of the former collection can be pressed while the
    // market loads.
    this.#list.setLoading();
    DressUpItemDataStore.get().load2ndHandShop(market, () => {
      // The player may have chosen another collection meanwhile; a late answer must not replace
      // what is shown now.
      if (!this.#isClosed && this.#collection === market) this.#showDefaultCategory();
    });
  }

  #openFilters(): void {
    openFilters({
      wishes: ClientContext.get().getShopFilterPreference(),
      onChanged: () => {
        // Goes back to the category in view. While the list is still loading there is none, and
        // the first open one is taken.
        if (!this.#isClosed) this.#showDefaultCategory(this.#list.getCurrentViewedCategory());
      },
    });
  }

  // Categories

  /** The wanted one, where it has something that may be seen, else the first that does. */
  #showDefaultCategory(wanted?: AvatarItemCategory): void {
    const open = this.#categories.getOpenCategories();
    // If EYES is wanted but not open, and TOPS stands first among the open ones, TOPS is shown.
    const category = wanted !== undefined && open.includes(wanted) ? wanted : open[0];
    // With no category open at all, the list is still filled for TOPS, but no button is selected
    // and the layer buttons stay as they are.
    if (category === undefined) this.#list.getSubCategory(AvatarItemCategory.TOPS, this.#collection);
    else this.#showCategory(category);
  }

  #showCategory(category: AvatarItemCategory): void {
    this.#categories.select(category);
    this.#layers.show(this.#layering.setActiveItemFromShop(category));
    this.#list.getSubCategory(category, this.#collection);
  }

  // The basket

  /** What is being paid stays there until the answer, and doesn't count. */
  isBasketFull(): boolean {
    // With A and B in the basket and both being paid this is false; trying on C meanwhile makes it
    // true. An empty basket gives false.
    return this.#basket.getCollectionItems().some((item) => !this.#paid.includes(item));
  }

  addItemToBasket(item: ShopAvatarItemData): void {
    this.#basket.addItemToCollection(item);
    // The layering is asked only after the basket has changed, so the buttons follow the new
    // contents.
    this.#layers.show(this.#layering.setActiveItemFromShop(item.getCategory()));
  }

  removeItemFromBasket(item: ShopAvatarItemData): void {
    this.#basket.removeItemFromCollection(item);
    this.#layers.show(this.#layering.setActiveItemFromShop(item.getCategory()));
  }

  emptyBasket(): void {
    this.#basket.removeAllItemsFromCollection();
    // Nothing is left to move, so both layer buttons are hidden.
    this.#layers.show(ItemLayerMoveState.NONE);
  }

  /** It was bought, here or by somebody else. What the player looks at now stays before the mirror. */
  #takeOut(items: readonly ShopAvatarItemData[]): void {
    for (const item of items) {
      // The basket is read again for each item, as the player may have taken some out while the
      // purchase was running.
      if (this.#basket.getCollectionItems().includes(item)) this.#basket.removeItemFromCollection(item);
    }
    const category = this.#list.getCurrentViewedCategory();
    if (category !== undefined) this.#layers.show(this.#layering.setActiveItemFromShop(category));
  }

  /** A second press, before the answer, would buy everything twice. */
  #buy(price: SplitPrice): void {
    if (this.#paid.length > 0) return;
    // A copy, because the basket can change before the answer, while #paid and the later removal
    // have to mean exactly what was sent.
    const items = [...this.#basket.getCollectionItems()];
    // Set before the purchase starts; otherwise an immediate onEnd would clear the mark first, and
    // this would then block every later purchase.
    this.#setPaid(items);
    buyBasket(items, price, {
      onBought: () => {
        // After the page is closed its own figure is gone, so the news goes to whatever dress-up
        // page is open now, if there is one.
        if (this.#isClosed) dressUpPage.current?.showNewItems();
        else mainMenu.current?.flyCoatHanger(this.#avatar.$element);
      },
      onRefused: () => this.#vouchers.update(),
      onEnd: () => {
        // Lifts the block even on a closed page. The removal is skipped there, since destroy has
        // already emptied the basket.
        this.#setPaid([]);
        if (!this.#isClosed) this.#takeOut(items);
      },
    });
    if (price.shopVouchers > 0) this.#vouchers.pulse();
  }

  #setPaid(items: readonly ShopAvatarItemData[]): void {
    // Changed only here, so that the bag is busy exactly while something is being paid.
    this.#paid = items;
    this.#bag.setBusy(items.length > 0);
  }
}
