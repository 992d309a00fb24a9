/*
 * Shows the pets that live with the owner of a room, sifted by category. In the player's own room
 * they are read from PetItemDataStore at each drawing; with a host they are kept in #hostsPets,
 * which may be filled later by a callback. News from the store and removals end in #show, which
 * draws the row anew for the open category, except for a move, which just renews the marks of one
 * pet.
 */
import { LevelRewardId } from '../../../../contract/codes/levelRewards.ts';
import { PetCategory, PetItemViewType } from '../../../../contract/codes/pets.ts';
import { NEWBIE_PET } from '../../../../contract/pets.ts';
import { $new, type ElementSet } from '../../../framework/dom/ElementSet.ts';
import type { Sid } from '../../../framework/lists/RowSequence.ts';
import { Lumt } from '../../../framework/texts/Lumt.ts';
import type { OwnView } from '../../../framework/util/Views.ts';
import type { Account } from '../../../players/accounts/Account.ts';
import { CategoryBar } from '../../../players/items/buttons/CategoryBar.ts';
import { LevelRewardController } from '../../../players/levels/LevelRewardController.ts';
import { PetItemData } from '../../pets/PetItemData.ts';
import { PetItemDataStore } from '../../pets/PetItemDataStore.ts';
import type { PetMenu } from '../../pets/PetMenu.ts';
import { FENBYS } from './categories.ts';
import { PetRow } from './PetRow.ts';
import type { TabContent } from './TabContent.ts';

const { PET_VIEW, PET_VIEW_VISITOR } = PetItemViewType;

/** Whoever has no pet yet sees the one that a level will bring. */
function getOwnPets(): readonly PetItemData[] {
  const pets = PetItemDataStore.get().getMyPets();
  // The true list is used if it holds a pet or the reward is there. Only when both fail is a pet
  // made up for show, and it passes through the category filter like any other.
  if (pets.length > 0 || LevelRewardController.get().hasLevelReward(LevelRewardId.REWARD_FENBYGARDEN)) return pets;
  return [new PetItemData({ petId: -1, petTypeId: NEWBIE_PET, petName: Lumt.get(1848), petPoints: 0 })];
}

/** The pets of the room's owner. */
export class PetsTab implements TabContent, OwnView<PetItemData> {
  readonly #categories: CategoryBar<PetCategory>;
  readonly #row: PetRow;
  readonly #viewType: PetItemViewType;
  /** Those of a host; nothing while they are on their way. */
  #hostsPets: readonly PetItemData[] | undefined;
  #category: PetCategory;
  #isOpen = true;

  /** With a host it is their room, and what they have may come later. */
  constructor($content: ElementSet, menu: PetMenu, category: PetCategory, host?: Account) {
    this.#category = category;
    // This also tells #show where to look: PET_VIEW means the player's own pets, the other one
    // #hostsPets.
    this.#viewType = host ? PET_VIEW_VISITOR : PET_VIEW;
    this.#categories = new CategoryBar($new('div', 'categories').appendTo($content), FENBYS, (pressed) =>
      this.#show(pressed),
    );
    this.#row = new PetRow($content, menu);
    PetItemDataStore.get().addOwnView(this);
    if (host) {
      // Gives what is known already, or undefined; the callback may bring the pets later.
      this.#hostsPets = PetItemDataStore.get().getPetsForUser(host.getAccountId(), (pets) => {
        // The row is destroyed once the tab has closed, so a late answer must not draw.
        if (!this.#isOpen) return;
        this.#hostsPets = pets;
        // Uses the category open now, which may differ from the one the tab began with.
        this.#show(this.#category);
      });
    }
    this.#show(category);
  }

  getCategory(): PetCategory {
    return this.#category;
  }

  #show(category: PetCategory): void {
    this.#category = category;
    this.#categories.select(category);
    const isShown = (pet: PetItemData) => category === PetCategory.ALL || pet.getPetCategory() === category;
    const pets = this.#viewType === PET_VIEW ? getOwnPets() : this.#hostsPets;
    // Undefined means that the pets are still on their way, and the row is left as it is. An empty
    // list is an answer, and the row says that there are none.
    if (pets) this.#row.show(pets.filter(isShown), this.#viewType);
  }

  /** The player may have bought it from their host. */
  thingCame(pet: PetItemData): void {
    // With a host the pet leaves their list. In the player's own room there is no such list, and
    // the redrawing that follows reads the store again.
    this.removeThing(pet.getPetId());
  }

  thingGone(): void {
    this.#show(this.#category);
  }

  thingMoved(pet: PetItemData): void {
    this.#row.showPlace(pet);
  }

  removeThing(petId: Sid): void {
    // filter makes a new array, so the list that came from the store is not changed. Undefined
    // stays undefined.
    this.#hostsPets = this.#hostsPets?.filter((pet) => pet.getPetId() !== petId);
    this.#show(this.#category);
  }

  destroy(): void {
    this.#isOpen = false;
    PetItemDataStore.get().removeOwnView(this);
    this.#categories.destroy();
    this.#row.destroy();
  }
}
