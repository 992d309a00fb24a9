/*
 * Fills a row with picture buttons, one for each collection that has clothes or, for the other
 * shop, things for rooms. The list is taken from the controller once, at construction, so later
 * changes there don't alter the row. A press only tells the owner; the owner answers with
 * `select`, which remembers the choice and repaints the buttons. `destroy` must be called at the
 * end to stop the sideways scrolling.
 */
import { $new, type ElementSet } from '../../../framework/dom/ElementSet.ts';
import { scrollSideways } from '../../../framework/lists/scrollSideways.ts';
import { Lumt } from '../../../framework/texts/Lumt.ts';
import { RealmUtil } from '../../../framework/util/RealmUtil.ts';
import type { ItemCollection } from '../ItemCollection.ts';
import { ItemCollectionController } from '../ItemCollectionController.ts';
import type { AdvertShop } from '../openAdvert.ts';

/** For so many seconds a collection that has got something new is marked. */
const NEW = 4 * 86_400;

function nameOf(collection: ItemCollection): string {
  // Only the two fake collections have labels of their own; the others share one.
  if (collection.isFakeAllCollection()) return Lumt.get(6425);
  return Lumt.get(collection.isFakeSecondHandShopCollection() ? 6426 : 6427);
}

/** Those that have something for rooms, the newest first. */
function findForRooms(): ItemCollection[] {
  // The first two that pass the filter keep their places, and only the rest are sorted.
  const [all, secondHand, ...others] = ItemCollectionController.get()
    .getItemCollectionsSorted()
    .filter((collection) => collection.hasRoomItems());
  // The lowest sort order comes first: 3, 1, 2 become 1, 2, 3.
  const sorted = others.toSorted((one, other) => one.getRoomItemSortOrder() - other.getRoomItemSortOrder());
  // With fewer than two collections the names taken from the front are undefined, and the filter
  // drops them.
  return [all, secondHand, ...sorted].filter((collection) => collection !== undefined);
}

const findClothes = (): ItemCollection[] =>
  ItemCollectionController.get()
    .getItemCollectionsSorted()
    .filter((collection) => collection.hasAvatarItems());

/** A button for each collection in which a shop has something. */
export class CollectionButtons {
  readonly #buttons: { collection: ItemCollection; $element: ElementSet }[];
  readonly #endScrolling: () => void;
  #selected: ItemCollection | undefined;

  constructor($row: ElementSet, onPress: (collection: ItemCollection) => void, shop: AdvertShop = 'clothes') {
    const isForRooms = shop === 'rooms';
    // The limit is fixed here, 345,600 seconds back, so a marker doesn't vanish while the row is
    // shown.
    const since = RealmUtil.get().getServerTimeSecs() - NEW;
    const isNew = (collection: ItemCollection) =>
      since < (isForRooms ? collection.getLatestRoomItemInTimestamp() : collection.getLatestAvatarItemInTimestamp());
    this.#buttons = (isForRooms ? findForRooms() : findClothes()).map((collection) => {
      const $element = $new('button', 'dressUp-collection-btn').attr('aria-label', nameOf(collection)).appendTo($row);
      if (isNew(collection)) {
        $element.append($new('span', 'dressUp-collection-new-marker counter', '!').attr('aria-label', Lumt.get(6428)));
      }
      $element.css('background-image', collection.getBackgroundImage()).on('click', () => {
        // A press doesn't set `#selected` itself. Until the owner calls `select`, pressing the
        // same button again reports it again.
        if (this.#selected !== collection) onPress(collection);
      });
      return { collection, $element };
    });
    this.#endScrolling = scrollSideways($row);
  }

  /** None, where a collection is asked for that has gone. */
  select(selected: ItemCollection | null): void {
    this.#selected = selected ?? undefined;
    for (const { collection, $element } of this.#buttons) {
      // Compared by identity, so it must be the very object from the controller. With null no
      // button matches and all are released.
      const isSelected = collection === selected;
      const picture = isSelected ? collection.getBackgroundImageSelected() : collection.getBackgroundImage();
      $element.css('background-image', picture).attr('aria-pressed', String(isSelected));
      if (isSelected) $element.get()?.scrollIntoView({ block: 'nearest', inline: 'nearest' });
    }
  }

  destroy(): void {
    this.#endScrolling();
  }
}
