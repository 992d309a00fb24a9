/*
 * Runs the wardrobe screen: it joins the figure, the list of owned things, the category buttons,
 * the layer buttons and the shop bag. The collection of worn things is what a press on a tile
 * changes; the layering is built on it and gives the order in which things lie on the figure.
 * Tiles call back through the `Wardrobe` methods, which change the collection, note that something
 * has changed and refresh the layer buttons. The outfit is saved once at the end, from `destroy`
 * or through `lastWords`, and not with each press.
 */
import { AvatarItemCategory, AvatarItemType, ItemLayerMoveState } from '../../../../contract/codes/items.ts';
import type { ElementSet } from '../../../framework/dom/ElementSet.ts';
import { part } from '../../../framework/pages/template.ts';
import { pavrin } from '../../../framework/pavrin.ts';
import { lastWords } from '../../../framework/pipe/lastWords.ts';
import { ClientContext } from '../../../players/accounts/ClientContext.ts';
import { Avatar } from '../../../players/avatars/Avatar.ts';
import { bindTradesButton } from '../../../players/items/buttons/bindTradesButton.ts';
import type { DressUpItemCollection } from '../../../players/items/DressUpItemCollection.ts';
import { DressUpItemDataStore } from '../../../players/items/DressUpItemDataStore.ts';
import { DressUpItemLayering } from '../../../players/items/DressUpItemLayering.ts';
import type { WardrobeItemData } from '../../../players/items/WardrobeItemData.ts';
import { AvatarView } from './AvatarView.ts';
import { categoriesFor } from './categories.ts';
import { CategoryButtons } from './CategoryButtons.ts';
import type { DressUpController, Screen } from './DressUpController.ts';
import { DressUpItemCollectionView } from './DressUpItemCollectionView.ts';
import { LookButtons } from './LookButtons.ts';
import { LayerButtons } from './LayerButtons.ts';
import { NewThings } from './NewThings.ts';
import { ShoppingBag } from './ShoppingBag.ts';
import { showRoomBehind } from './showRoomBehind.ts';
import { type Wardrobe, WardrobeItemView } from './WardrobeItemView.ts';

/** Everything that the player owns to wear. Whoever leaves goes out as the figure stands there. */
export class WardrobeView implements Wardrobe, Screen {
  readonly #controller: DressUpController;
  readonly #worn: DressUpItemCollection<WardrobeItemData>;
  readonly #layering: DressUpItemLayering;
  readonly #avatar: AvatarView;
  readonly #layers: LayerButtons;
  readonly #list: DressUpItemCollectionView<WardrobeItemData>;
  readonly #categories: CategoryButtons;
  readonly #newThings: NewThings;
  readonly #looks: LookButtons;
  /**
   * After the hand-over the counters have to be worked out anew, since the things from the bag now
   * belong to the wardrobe.
   */
  readonly #bag = new ShoppingBag(() => {
    this.countNew();
    this.showNewItems(); // something more has come meanwhile
  });
  /**
   * Decides whether `#saveOutfit` sends anything. Presses on tiles, moving layers and undressing
   * set it.
   */
  #hasChanged = false;
  /**
   * Callbacks of the data store and the bag can still arrive after `destroy`; `showNewItems` and
   * `countNew` then do nothing.
   */
  #isClosed = false;

  constructor($page: ElementSet, worn: DressUpItemCollection<WardrobeItemData>, controller: DressUpController) {
    this.#controller = controller;
    this.#worn = worn;
    // The order counts: the figure needs the layering, and the layer buttons need both.
    this.#layering = DressUpItemLayering.createDressUpItemLayeringForWardrobe(worn);
    this.#avatar = new AvatarView(part($page, '.dressUp-view-mainArea-avatarView'), this.#layering, false);
    this.#layers = new LayerButtons($page, this.#layering, this.#avatar, () => {
      this.#hasChanged = true;
    });
    this.#list = new DressUpItemCollectionView<WardrobeItemData>(
      part($page, '.dressUp-view-subCategoryArea-itemList'),
      AvatarItemType.WARDROBE_ITEM,
      (item) => WardrobeItemView.createForItemList(item, this),
    );
    this.#looks = new LookButtons($page, this.#avatar, () => this.#outfit());
    const categories = categoriesFor(ClientContext.get().getClientData()?.getGender());
    this.#categories = new CategoryButtons(part($page, '.dressUp-view-subCategoryArea-btns'), {
      categories,
      locked: [AvatarItemCategory.POSES],
      onPress: (category) => this.#showCategory(category),
    });
    this.#newThings = new NewThings(categories, this.#categories);
    this.#newThings.load((room) => {
      showRoomBehind(part($page, '.dressUp-view-mainArea'), room).catch(reportError);
    });
    part($page, '.dressUp-view-mainArea-undressbtn').on('click', () => this.#undress());
    bindTradesButton(part($page, '.dressUp-view-mainArea-trades'), ClientContext.get().getAccount());

    const [first] = categories;
    // The first category of the player's list opens by itself, dresses or tops depending on the
    // gender.
    if (first !== undefined) this.#showCategory(first);
    // When the worn things are reset as a whole, the layer buttons would still show the moves of
    // the old outfit, so they are set again for the category on view.
    worn.addView({ updateReset: () => this.#showLayersOf(this.#list.getCurrentViewedCategory()) });
    // The bag reads its things from the data store, so the first look waits until the cache is
    // ready.
    DressUpItemDataStore.get().addNotifyCallbackOnCacheReady(() => this.showNewItems());
    lastWords.add(this.#saveOutfit);
    pavrin.getPage().addPipeListener('wardrobe.push.item', (_handle, push) => {
      if (push.action === 'sold') this.#takeOffSold(push.itemData.uiid);
    });
  }

  /**
   * Takes `#saveOutfit` out of `lastWords` before calling it, so that the outfit is not sent a
   * second time from there. Saving also comes before the layering is closed, because `#outfit`
   * reads from it.
   */
  destroy(): void {
    this.#isClosed = true;
    lastWords.delete(this.#saveOutfit);
    this.#saveOutfit();
    this.#categories.destroy();
    this.#list.closeView();
    this.#layering.closeViews();
    this.#avatar.destroy();
    this.#looks.destroy();
  }

  #showCategory(category: AvatarItemCategory): void {
    this.#categories.select(category);
    this.#newThings.look(category);
    this.#showLayersOf(category);
    this.#list.getSubCategory(category);
  }

  /**
   * The category is undefined when the list shows none yet; the layer buttons then stay as they
   * are.
   */
  #showLayersOf(category: AvatarItemCategory | undefined): void {
    if (category !== undefined) this.#layers.show(this.#layering.setActiveItemFromWardrobe(category));
  }

  // What is new

  showNewItems(): void {
    if (!this.#isClosed) this.#bag.openIfNeeded();
  }

  countNew(): void {
    if (!this.#isClosed) this.#newThings.count();
  }

  // Dressing

  countWorn(): number {
    // Counts everything in the collection, basic items included, and this is the number that a
    // tile compares with its limit.
    return this.#worn.getCollectionItems().length;
  }

  addItemToWornItems(item: WardrobeItemData, onlyThisItem: boolean): void {
    this.#worn.addItemToCollection(item, onlyThisItem);
    this.#hasChanged = true;
    // A thing added beside others gets both layer moves at once; otherwise the layering works out
    // which moves the category allows.
    if (onlyThisItem) this.#layers.show(ItemLayerMoveState.BOTH);
    else this.#showLayersOf(item.getCategory());
  }

  removeItemFromWornItems(item: WardrobeItemData, onlyThisItem: boolean): void {
    this.#worn.removeItemFromCollection(item, onlyThisItem);
    this.#hasChanged = true;
    this.#showLayersOf(item.getCategory());
  }

  #undress(): void {
    // Goes through a copy, since removing items from the list while walking along it would skip
    // some. Basic items and hair stay on.
    for (const item of this.#worn.getCollectionItems().slice()) {
      if (!item.isBasicItem() && item.getCategory() !== AvatarItemCategory.HAIR)
        this.#worn.removeItemFromCollection(item);
    }
    this.#hasChanged = true;
  }

  /** The server has taken it out of the outfit already. */
  #takeOffSold(uiid: number): void {
    // Poses are left out of the search, so a pose whose id happens to match is not taken off.
    const sold = this.#worn.getCollectionItems().find((item) => item.getUniqueItemId() === uiid && !item.isPose());
    // Leaves `#hasChanged` alone, unlike the player's own changes: a sale by itself causes no
    // save.
    if (sold) this.#worn.removeItemFromCollection(sold, true);
  }

  /**
   * An arrow function in a field, so that `lastWords` can add and delete the very same function
   * and `this` stays bound.
   */
  readonly #saveOutfit = (): void => {
    if (!this.#hasChanged) return;
    const { poseId, items } = this.#outfit();
    this.#controller.saveOutfit(poseId, items);
  };

  /**
   * Splits the layered things into pose and clothes, as the save wants them. If there are several
   * poses the last one wins; without one `Avatar.poseMinId` stands in. The clothes keep their
   * layer order, so moving a layer changes what is saved.
   */
  #outfit(): { poseId: number; items: WardrobeItemData[] } {
    const items = this.#layering.getCollection() as readonly WardrobeItemData[];
    const pose = items.findLast((item) => item.isPose());
    return { poseId: pose?.getUniqueItemId() ?? Avatar.poseMinId, items: items.filter((item) => !item.isPose()) };
  }
}
