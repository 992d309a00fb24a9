import { PiluShopCategory, PiluViewType } from '../../../contract/codes/pets.ts';
import { ViewList } from '../../framework/util/Views.ts';
import type { PiluItemData } from './PiluItemData.ts';

/** Shows a collection, and is told of every creature that joins it. */
export interface PiluCollectionView {
  updateAdded(pilu: PiluItemData): void;
}

/** The player's creatures, one of each type, the newest first. */
export class PiluItemCollection {
  #pilus: PiluItemData[] = [];
  readonly #views = new ViewList<PiluCollectionView>();

  /** Takes the place of the creature of its type, if there is one. */
  addItemToCollection(pilu: PiluItemData): void {
    this.#pilus = [pilu, ...this.#pilus.filter((other) => other.getContentId() !== pilu.getContentId())];
    this.#views.tell((view) => view.updateAdded(pilu));
  }

  getCollection(): readonly PiluItemData[] {
    return this.#pilus;
  }

  getPiluItemDataFromCollection(typeId: number | string): PiluItemData | null {
    return this.#pilus.find((pilu) => pilu.getContentId() === Number(typeId)) ?? null;
  }

  getCategory(): PiluShopCategory {
    return PiluShopCategory.OWNED;
  }

  getCollectionViewType(): PiluViewType {
    return PiluViewType.PILU_VIEW;
  }

  addView(view: PiluCollectionView): void {
    this.#views.add(view);
  }

  removeView(view: PiluCollectionView): void {
    this.#views.remove(view);
  }
}
