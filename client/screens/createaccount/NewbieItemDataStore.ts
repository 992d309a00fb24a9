import { AvatarGender, type AvatarItemCategory } from '../../../contract/codes/items.ts';
import { pavrin } from '../../framework/pavrin.ts';
import { Lumt } from '../../framework/texts/Lumt.ts';
import { handleError } from '../../framework/util/ErrorUtils.ts';
import { NewbieItemData } from './NewbieItemData.ts';

type OnItems = (items: NewbieItemData[]) => void;

/** The small wardrobe of newcomers, fetched anew with each visit to sign-up. */
export class NewbieItemDataStore {
  #items: readonly NewbieItemData[] | undefined;
  #waiting: (() => void)[] = [];
  #isAsking = false;

  constructor() {
    this.#ask();
  }

  #ask(): void {
    if (this.#isAsking) return;
    this.#isAsking = true;
    pavrin.getGlobalPage().pipeRequest(
      'newbie.items.get',
      {},
      (_handle, { nItems }) => {
        this.#items = nItems.map((record) => new NewbieItemData(record));
        for (const action of this.#waiting.splice(0)) action();
      },
      (_handle, { reason }) => {
        this.#isAsking = false;
        console.error('The wardrobe of newcomers was refused', reason);
        handleError(Lumt.get(6907));
      },
    );
  }

  /** Up to `count` items of a shelf, from `index` on. Fewer are the last ones. */
  getDataItems(
    gender: AvatarGender,
    category: AvatarItemCategory,
    index: number,
    count: number,
    onItems: OnItems,
  ): void {
    this.#whenReady((items) => {
      const isForGirl = gender === AvatarGender.GIRL;
      const shelf = items.filter((item) => item.getCategory() === category && item.isFitForGirl() === isForGirl);
      onItems(shelf.slice(index, index + count));
    });
  }

  /** In the order of the ids; what is not offered is left out. */
  getDataItemsById(aiids: readonly number[], onItems: OnItems): void {
    this.#whenReady((items) => {
      onItems(aiids.flatMap((aiid) => items.find((item) => item.getAvatarItemId() === aiid) ?? []));
    });
  }

  /** Nobody waits any more. */
  destroy(): void {
    this.#waiting = [];
  }

  #whenReady(action: (items: readonly NewbieItemData[]) => void): void {
    if (this.#items) {
      action(this.#items);
      return;
    }
    this.#waiting.push(() => this.#items && action(this.#items));
    this.#ask();
  }
}
