import { AvatarItemCategory, AvatarItemType } from '../../../../contract/codes/items.ts';
import type { StoredRoom } from '../../../../contract/rooms.ts';
import { pavrin } from '../../../framework/pavrin.ts';
import { handleError } from '../../../framework/util/ErrorUtils.ts';
import { DressUpItemDataStore } from '../../../players/items/DressUpItemDataStore.ts';
import type { WardrobeItemData } from '../../../players/items/WardrobeItemData.ts';
import type { CategoryButtons } from './CategoryButtons.ts';

/** The figure itself and its poses are not counted. */
const UNCOUNTED: AvatarItemCategory[] = [AvatarItemCategory.BODIES, AvatarItemCategory.EYES, AvatarItemCategory.POSES];

const inWardrobe = (category: AvatarItemCategory, callback: (items: WardrobeItemData[]) => void): void =>
  DressUpItemDataStore.get().getDataItems({ category, itemType: AvatarItemType.WARDROBE_ITEM }, callback);

/** Counts on each category what has come into it since the player last looked there. */
export class NewThings {
  readonly #categories: readonly AvatarItemCategory[];
  readonly #buttons: CategoryButtons;
  /** When the player has last looked, in seconds of the server. */
  readonly #lookedAt = new Map<AvatarItemCategory, number>();
  #shown: AvatarItemCategory | undefined;

  constructor(categories: readonly AvatarItemCategory[], buttons: CategoryButtons) {
    this.#categories = categories.filter((category) => !UNCOUNTED.includes(category));
    this.#buttons = buttons;
  }

  /** Asks when the player has looked where. The answer also brings the room that they live in, if they have ever saved one. */
  load(onRoom: (room?: StoredRoom) => void): void {
    pavrin.getGlobalPage().pipeRequest(
      'wardrobe.lastseen.get',
      {},
      (_handle, { lastSeen }) => {
        for (const { categoryId, timestamp } of lastSeen.timestamps) {
          this.#lookedAt.set(categoryId as AvatarItemCategory, timestamp);
        }
        this.count();
        onRoom(lastSeen.room);
      },
      (_handle, { errorText = '' }) => {
        handleError(`Unable to load wardrobe data: ${errorText}`);
        onRoom();
      },
    );
  }

  count(): void {
    for (const category of this.#categories) {
      inWardrobe(category, (items) => {
        const lookedAt = this.#lookedAt.get(category) ?? 0;
        const fresh = items.filter((item) => item.getVisibleTimestamp() > lookedAt);
        for (const item of fresh) item.setIsNew(true);
        if (category === this.#shown) this.look(category);
        else this.#buttons.setCounter(category, fresh.length);
      });
    }
  }

  /** The player looks into a category: what is new there now is old the next time. */
  look(category: AvatarItemCategory): void {
    this.#shown = category;
    const count = this.#buttons.getCounter(category);
    this.#buttons.setCounter(category, 0);
    const lookedAt = this.#lookedAt.get(category) ?? 0;
    inWardrobe(category, (items) => {
      for (const item of items) if (item.getVisibleTimestamp() <= lookedAt) item.setIsNew(false);
    });
    pavrin.getGlobalPage().pipeRequest(
      'wardrobe.lastseen.update',
      { categoryId: category, isCategoryGroup: false },
      (_handle, { ts }) => this.#lookedAt.set(category, ts),
      () => {
        handleError(`couldn't reset timestamp for lastSeen in category: ${category}`);
        this.#buttons.setCounter(category, count);
      },
    );
  }
}
