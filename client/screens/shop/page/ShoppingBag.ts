/*
 * Shows newly acquired things in an overlay and then hands them over to the wardrobe. Opening the
 * overlay starts a transition and the request `wardrobe.bag.open` side by side, and either may
 * finish first. The tiles are built when both are done. The hand-over likewise waits for two
 * events, the answer and the closing of the overlay, in whichever order they come. The closures of
 * one `openIfNeeded` call share the flags that keep track of this.
 */
import { DimmingMode } from '../../../../contract/codes/interface.ts';
import type { ElementSet } from '../../../framework/dom/ElementSet.ts';
import { SimpleListItem } from '../../../framework/lists/SimpleListItem.ts';
import { SimpleStreamingList } from '../../../framework/lists/SimpleStreamingList.ts';
import { CenteredOverlay } from '../../../framework/overlays/CenteredOverlay.ts';
import { part, template } from '../../../framework/pages/template.ts';
import { startTimeout } from '../../../framework/pages/timers.ts';
import { pavrin } from '../../../framework/pavrin.ts';
import { handleError } from '../../../framework/util/ErrorUtils.ts';
import { DressUpItemDataStore } from '../../../players/items/DressUpItemDataStore.ts';
import type { WardrobeItemData } from '../../../players/items/WardrobeItemData.ts';
import { newbieGuide } from '../../newbie/slot.ts';
import { getItemWidth } from './DressUpItemCollectionView.ts';
import { WardrobeItemView } from './WardrobeItemView.ts';

const getShoppingBagOverlayTemplate$ = template('.dressUp-shoppingBagOverlay');

/** How often the bag looks whether the guide has finished, in ms. */
const LOOK_AGAIN = 300;
/** So many things lie in the middle of the bag; more of them scroll. */
const MOST_CENTRED = 3;

/** Returns what ends the list. */
function showThings($list: ElementSet, items: readonly WardrobeItemData[]): () => void {
  const tiles: WardrobeItemView[] = [];
  const itemSize = getItemWidth();
  // Up to three tiles give the list exactly their own width: two things make 2 * itemSize. From
  // four on no width is set here.
  if (items.length <= MOST_CENTRED) $list.css('width', items.length * itemSize);
  const list = new SimpleStreamingList<WardrobeItemData>($list, {
    itemSize,
    // The flag turns true when a slice comes up short. With 5 things and a count of 5 the first
    // slice is full, so it is the empty slice from index 5 on that reports the end.
    produce: (index, count, onSuccess) => {
      const page = items.slice(index, index + count);
      onSuccess(
        page.map((item) => new SimpleListItem(item.getUniqueItemId(), item)),
        page.length < count,
      );
    },
    decorate$: (row) => {
      const tile = WardrobeItemView.createForShoppingBagOverlay(row.getItemData());
      tiles.push(tile);
      return tile.$element;
    },
  });
  list.enableItemLoading();
  return () => {
    list.destroy();
    // Each tile has registered itself as a view of its item, and the items outlive this overlay.
    // Without this they would go on updating tiles that nobody sees.
    for (const tile of tiles) tile.removeView();
  };
}

/** What was bought or won lies in an open shop bag first. Once the player has seen it there, it hangs in the wardrobe. */
export class ShoppingBag {
  readonly #onHungUp: () => void;
  #overlay: CenteredOverlay | undefined;

  constructor(onHungUp: () => void) {
    this.#onHungUp = onHungUp;
  }

  openIfNeeded(): void {
    const items = DressUpItemDataStore.get().getShoppingBagItems();
    if (this.#overlay || items.length === 0) return;
    if (newbieGuide.current?.isSpeaking()) {
      startTimeout(() => this.openIfNeeded(), LOOK_AGAIN, pavrin.getPage());
      return;
    }
    const $bag = getShoppingBagOverlayTemplate$();
    let isOpen = false;
    let isUnpacked = false;
    let end: (() => void) | undefined;
    const show = () => {
      if (isOpen && isUnpacked) end = showThings(part($bag, '.shoppingbag-slist'), items);
    };
    const overlay = new CenteredOverlay($bag, DimmingMode.ALL, {
      keepTopbarAlwaysOpen: true, // what was paid is still being counted: nothing moves when that ends
      closesOnBack: true,
      onOpenTransitionCompleted: () => {
        isOpen = true;
        show();
      },
      onClose: () => {
        isOpen = false;
        end?.();
        // Has to happen before `#hangUp`: its callback may call `openIfNeeded` again, which gives
        // up as long as an overlay is set.
        this.#overlay = undefined;
        if (isUnpacked) this.#hangUp();
      },
    });
    this.#overlay = overlay;
    $bag.find('.shoppingbag-closebtn, .shoppingbag-okBtn').on('click', () => overlay.closeOnlyThis());
    overlay.open();

    pavrin.getGlobalPage().pipeRequest(
      'wardrobe.bag.open',
      {},
      () => {
        for (const item of items) item.setVisibleInWardrobe();
        isUnpacked = true;
        // If the player has closed the overlay before the answer, `onClose` found `isUnpacked`
        // still false and left the hand-over to this branch.
        if (this.#overlay === overlay) show();
        else this.#hangUp();
      },
      () => {
        // `isUnpacked` stays false here, so closing does not hang anything up.
        overlay.closeOnlyThis();
        handleError('Could not open shopping bag, please try again');
      },
    );
  }

  #hangUp(): void {
    DressUpItemDataStore.get().updateWardrobeCacheFromPending();
    this.#onHungUp();
  }
}
