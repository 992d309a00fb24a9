import { $new, type ElementSet } from '../../../framework/dom/ElementSet.ts';
import { scrollSideways } from '../../../framework/lists/scrollSideways.ts';
import { Lumt } from '../../../framework/texts/Lumt.ts';
import { RealmUtil } from '../../../framework/util/RealmUtil.ts';
import type { ItemCollection } from '../ItemCollection.ts';
import { ItemCollectionController } from '../ItemCollectionController.ts';

/** For so many seconds a collection that has got something new is marked. */
const NEW = 4 * 86_400;

function nameOf(collection: ItemCollection): string {
  if (collection.isFakeAllCollection()) return Lumt.get(6102);
  return Lumt.get(collection.isFakeSecondHandShopCollection() ? 6556 : 6171);
}

/** A button for each collection that has something for rooms, one of which is chosen. */
export class CollectionButtons {
  readonly #buttons: { collection: ItemCollection; $element: ElementSet }[];
  readonly #endScrolling: () => void;
  #selected: ItemCollection | undefined;

  constructor($row: ElementSet, onPress: (collection: ItemCollection) => void) {
    const [all, secondHand, ...others] = ItemCollectionController.get()
      .getItemCollectionsSorted()
      .filter((collection) => collection.hasRoomItems());
    const sorted = others.toSorted((one, other) => one.getRoomItemSortOrder() - other.getRoomItemSortOrder());
    const isNew = (collection: ItemCollection) =>
      collection.getLatestRoomItemInTimestamp() > RealmUtil.get().getServerTimeSecs() - NEW;
    this.#buttons = [all, secondHand, ...sorted]
      .filter((collection) => collection !== undefined)
      .map((collection) => {
        const $element = $new('button', 'collection-button').attr('aria-label', nameOf(collection)).appendTo($row);
        if (isNew(collection)) $element.append($new('span', 'counter', '!'));
        $element.css('background-image', collection.getBackgroundImage()).on('click', () => {
          if (this.#selected !== collection) onPress(collection);
        });
        return { collection, $element };
      });
    this.#endScrolling = scrollSideways($row);
  }

  select(selected: ItemCollection | undefined): void {
    this.#selected = selected;
    for (const { collection, $element } of this.#buttons) {
      const isSelected = collection === selected;
      const picture = isSelected ? collection.getBackgroundImageSelected() : collection.getBackgroundImage();
      $element.css('background-image', picture).attr('aria-pressed', String(isSelected));
    }
  }

  destroy(): void {
    this.#endScrolling();
  }
}
