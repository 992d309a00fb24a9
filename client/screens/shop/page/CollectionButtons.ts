/*
 * Builds a row of picture buttons, one for each collection with clothes, and marks the chosen one.
 * A press only tells the caller, who has to call `select` for the row to change.
 */
import { $new, type ElementSet } from '../../../framework/dom/ElementSet.ts';
import { scrollSideways } from '../../../framework/lists/scrollSideways.ts';
import { Lumt } from '../../../framework/texts/Lumt.ts';
import { RealmUtil } from '../../../framework/util/RealmUtil.ts';
import type { ItemCollection } from '../../../players/items/ItemCollection.ts';
import { ItemCollectionController } from '../../../players/items/ItemCollectionController.ts';

/** For so many seconds a collection that has got something new is marked. */
const NEW = 4 * 86_400;

/**
 * Only the two special collections have labels of their own; all others share one.
 */
function nameOf(collection: ItemCollection): string {
  if (collection.isFakeAllCollection()) return Lumt.get(6425);
  return Lumt.get(collection.isFakeSecondHandShopCollection() ? 6426 : 6427);
}

/** A button for each collection that has something to wear. */
export class CollectionButtons {
  readonly #buttons: { collection: ItemCollection; $element: ElementSet }[];
  readonly #endScrolling: () => void;
  #selected: ItemCollection | undefined;

  constructor($row: ElementSet, onPress: (collection: ItemCollection) => void) {
    const collections = ItemCollectionController.get()
      .getItemCollectionsSorted()
      .filter((collection) => collection.hasAvatarItems());
    // The limit is 345,600 seconds: something that came 345,599 seconds ago still marks its
    // collection, something exactly 345,600 seconds old no longer does. Server time is used, so a
    // wrong clock on the device does not matter.
    const isNew = (collection: ItemCollection) =>
      collection.getLatestAvatarItemInTimestamp() > RealmUtil.get().getServerTimeSecs() - NEW;
    this.#buttons = collections.map((collection) => {
      const $element = $new('button', 'dressUp-collection-btn').attr('aria-label', nameOf(collection)).appendTo($row);
      if (isNew(collection)) {
        $element.append($new('span', 'dressUp-collection-new-marker counter', '!').attr('aria-label', Lumt.get(6428)));
      }
      $element.css('background-image', collection.getBackgroundImage()).on('click', () => {
        // A press on the collection already shown does nothing. Before the first `select` nothing
        // is chosen, and each button answers.
        if (this.#selected !== collection) onPress(collection);
      });
      return { collection, $element };
    });
    this.#endScrolling = scrollSideways($row);
  }

  select(selected: ItemCollection): void {
    this.#selected = selected;
    // Goes through all buttons, so the one chosen before gets its plain picture back without being
    // remembered.
    for (const { collection, $element } of this.#buttons) {
      const isSelected = collection === selected;
      const picture = isSelected ? collection.getBackgroundImageSelected() : collection.getBackgroundImage();
      $element.css('background-image', picture).attr('aria-pressed', String(isSelected));
      // With "nearest" the row moves only if the button is not fully in sight.
      if (isSelected) $element.get()?.scrollIntoView({ block: 'nearest', inline: 'nearest' });
    }
  }

  destroy(): void {
    // Ends the sideways scrolling only; the buttons stay in the row.
    this.#endScrolling();
  }
}
