/*
 * Tests the collection of worn items with a minimal item and a view that writes down each report
 * in order. One test follows replacement and removal, with their positions and the items' selected
 * state; the other follows the limits per category, where an item too many brings an alert.
 */
import { expect, test, vi } from 'vitest';
import { Lumt } from '../../framework/texts/Lumt.ts';
import { DressUpItemCollection, type WearableItem } from './DressUpItemCollection.ts';

const GLASSES = 7;
const JEWELRY = 11;

class Item implements WearableItem {
  static #last = 0;
  /**
   * Counted across the whole file, so no two items share an id.
   */
  readonly #id = ++Item.#last;
  readonly #category: number;
  isSelected = false;

  constructor(category: number) {
    this.#category = category;
  }
  /**
   * The cast only satisfies the type; a necklace still returns 11.
   */
  getCategory = () => this.#category as 7;
  getSlistId = () => this.#id;
  setIsSelectedState = (isSelected: boolean) => void (this.isSelected = isSelected);
  resetDataItemState = () => this.setIsSelectedState(false);
}

function listened() {
  const collection = new DressUpItemCollection<Item>();
  const told: unknown[][] = [];
  collection.addView({
    updateAdded: (item, beside) => told.push(['added', item, beside]),
    updateRemoved: (item, position, beside) => told.push(['removed', item, position, beside]),
    updateReplaced: (old, item, position) => told.push(['replaced', old, item, position]),
    updateReset: () => told.push(['reset']),
  });
  return { collection, told };
}

test('what is put on takes the place of all others of its kind', () => {
  const { collection, told } = listened();
  const [a, b, c, d] = [JEWELRY, GLASSES, JEWELRY, JEWELRY].map((category) => new Item(category)) as [
    Item,
    Item,
    Item,
    Item,
  ];
  collection.resetItemCollection([a, b, c]);
  collection.addItemToCollection(d);
  // Positions hold for the moment of each report: once a has left place 0, b and c move up, so c
  // is found at 1. The new item ends up behind b.
  expect(told).toEqual([['reset'], ['replaced', a, d, 0], ['replaced', c, d, 1], ['added', d, false]]);
  expect([a, b, c, d].map(({ isSelected }) => isSelected)).toEqual([false, true, false, true]);
  collection.removeAllItemsFromCollection();
  // The first four reports are those above. Removal runs from the end, so b is still at 0 when its
  // turn comes.
  expect(told.slice(4)).toEqual([
    ['removed', d, 1, false],
    ['removed', b, 0, false],
  ]);
});

test('three necklaces go together, two pairs of glasses do not', () => {
  vi.spyOn(Lumt, 'get').mockReturnValue('');
  const alert = vi.spyOn(window, 'alert').mockReturnValue();
  const { collection } = listened();
  // With `true` an item too many is refused; without it, as in the test above, the new one
  // replaces its kind.
  const add = (category: number) => collection.addItemToCollection(new Item(category), true);
  // The fourth necklace and the second glasses are refused: 3 + 1 items stay, with two alerts.
  for (const category of [JEWELRY, JEWELRY, JEWELRY, JEWELRY, GLASSES, GLASSES]) add(category);
  expect([collection.getCollectionItems().length, alert.mock.calls.length]).toEqual([4, 2]);
});
