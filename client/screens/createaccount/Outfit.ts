import { AvatarGender } from '../../../contract/codes/items.ts';
import { inPaintOrder } from '../../../contract/starterItems.ts';
import { Avatar } from '../../players/avatars/Avatar.ts';
import { AvatarItemFactory } from '../../players/avatars/AvatarItemFactory.ts';
import { DressUpItemCollection } from '../../players/items/DressUpItemCollection.ts';
import type { NewbieItemData } from './NewbieItemData.ts';
import { NewbieItemDataStore } from './NewbieItemDataStore.ts';

/** How each figure stands until it has an account. */
const POSES = { [AvatarGender.GIRL]: 3, [AvatarGender.BOY]: 4 };

export type Figure = typeof AvatarGender.GIRL | typeof AvatarGender.BOY;

/** The figure that somebody new is making: what it wears, and what there is to wear. */
export class Outfit {
  readonly store = new NewbieItemDataStore();
  readonly worn = new DressUpItemCollection<NewbieItemData>();
  #gender: Figure | undefined;

  /** Nothing before one of the two figures has been chosen. */
  getGender(): Figure | undefined {
    return this.#gender;
  }

  getPoseId(): number {
    return POSES[this.#gender ?? AvatarGender.GIRL];
  }

  /** The other figure begins anew, as a rule with eyes, body and hair alone. Returns whether it is another one. */
  setGender(gender: Figure, aiids = AvatarItemFactory.get().getAiidsForCreation(gender)): boolean {
    if (gender === this.#gender) return false;
    this.#gender = gender;
    this.store.getDataItemsById(aiids, (items) => {
      if (this.#gender === gender) this.worn.resetItemCollection(items);
    });
    return true;
  }

  /** What it wears, in the order in which it was put on. */
  getAiids(): number[] {
    return this.worn.getCollectionItems().map((item) => item.getAvatarItemId());
  }

  /** As it will be seen everywhere. */
  getAvatar(): Avatar {
    const items = inPaintOrder(this.worn.getCollectionItems(), (item) => item.getCategory());
    const aiids = items.map((item) => item.getAvatarItemId());
    return new Avatar(this.#gender ?? AvatarGender.GIRL, this.getPoseId(), aiids);
  }

  destroy(): void {
    this.worn.closeViews();
    this.store.destroy();
  }
}
