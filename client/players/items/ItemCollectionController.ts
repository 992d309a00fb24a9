/*
 * Keeps one ItemCollection per id, two made here and the rest fetched, and hands them out by id or
 * in display order. Its own two can be had before anything has loaded; the server's are there once
 * `load` has resolved. The order isn't stored but worked out on each call, from the timestamps
 * that the shelves register.
 */
import { pavrin } from '../../framework/pavrin.ts';
import { cdnWrapUrl } from '../../framework/start/cdnWrapUrl.ts';
import { quietly } from '../../framework/start/quietly.ts';
import { ALL, type AnyCollection, ItemCollection, SECOND_HAND } from './ItemCollection.ts';

const madeHere = (id: number, icon: string): AnyCollection => ({
  id,
  type: 0,
  iconUrl: cdnWrapUrl(`shop/img/collections/collection_icon_${icon}.png`),
});

/** All collections of the shops. They come when nothing else is on its way, or when somebody first waits for `load`. */
export class ItemCollectionController {
  static #instance: ItemCollectionController | undefined;

  readonly #ALL_COLLECTION = new ItemCollection(madeHere(ALL, 'all'));
  readonly #SECOND_HAND_SHOP = new ItemCollection(madeHere(SECOND_HAND, '2ndhand'));
  /**
   * Stands below the two fields that it reads, since initialisers run from top to bottom. A Map
   * keeps insertion order, so these two stay first, and the destructuring in
   * getItemCollectionsSorted relies on that.
   */
  readonly #collections = new Map([this.#ALL_COLLECTION, this.#SECOND_HAND_SHOP].map((one) => [one.getId(), one]));
  #loading: Promise<void> | undefined;

  static init(onSuccess: () => void): void {
    const controller = new ItemCollectionController();
    ItemCollectionController.#instance = controller;
    quietly(() => controller.load());
    onSuccess();
  }

  static get(): ItemCollectionController {
    if (!ItemCollectionController.#instance) throw new Error('ItemCollectionController.get was called before init');
    return ItemCollectionController.#instance;
  }

  /** After a failure the next who asks tries again. */
  load(): Promise<void> {
    // While a request runs, and after it has succeeded, callers share this one promise. The error
    // is thrown on so that those who wait hear of it too.
    this.#loading ??= this.#fetch().catch((error: unknown) => {
      this.#loading = undefined;
      throw error;
    });
    return this.#loading;
  }

  #fetch(): Promise<void> {
    return new Promise((resolve, reject) => {
      pavrin.getGlobalPage().pipeRequest(
        'item.collections.get',
        {},
        (_handle, { itemCollections }) => {
          for (const record of itemCollections) this.#collections.set(record.id, new ItemCollection(record));
          resolve();
        },
        (handle, error) => {
          console.warn('Error during load of item collections: ', handle, error);
          reject(new Error('No item collections'));
        },
      );
    });
  }

  /** All that is sold, then what players sell, then those of the server, as the shop for clothes shows them now. */
  getItemCollectionsSorted(): ItemCollection[] {
    const [all, secondHand, ...others] = this.#collections.values();
    // Within one type the key grows by 1 per day since the newest offer: 2 days old stands before
    // 5 days old. A collection without offers counts from -1 and so comes last in its type.
    const sorted = others.sort((one, other) => one.getAvatarItemSortOrder() - other.getAvatarItemSortOrder());
    return [all, secondHand, ...sorted].filter((one) => one !== undefined);
  }

  getAllCollection(): ItemCollection {
    return this.#ALL_COLLECTION;
  }

  getSecondHandCollection(): ItemCollection {
    return this.#SECOND_HAND_SHOP;
  }

  getItemCollectionOrNull(id: number): ItemCollection | null {
    const collection = this.#collections.get(id);
    if (!collection) console.error(`Item collection ${id} not found!`);
    return collection ?? null;
  }
}
