/*
 * Offers pets in a menu tab: kinds that can be bought new, taken from PetTypeFactory, and pets
 * that other players sell, requested from the server. Each choice of category goes through #show,
 * which either builds the babies at once or empties the row and waits for the offers. Since an
 * answer may be late, #isOpen and #category decide on its arrival whether it may still be drawn.
 */
import { PetCategory, PetItemViewType } from '../../../../contract/codes/pets.ts';
import { $new, type ElementSet } from '../../../framework/dom/ElementSet.ts';
import type { Sid } from '../../../framework/lists/RowSequence.ts';
import { pavrin } from '../../../framework/pavrin.ts';
import { ClientContext } from '../../../players/accounts/ClientContext.ts';
import { CategoryBar } from '../../../players/items/buttons/CategoryBar.ts';
import { PetItemData } from '../../pets/PetItemData.ts';
import type { PetType } from '../../pets/PetType.ts';
import { PetTypeFactory } from '../../pets/PetTypeFactory.ts';
import { FENBY_SHOP, FENBYS } from './categories.ts';
import { choosePetOffers } from './choosePetOffers.ts';
import { FilterButton } from './FilterButton.ts';
import { PetRow } from './PetRow.ts';
import type { RoomMenuController } from './RoomMenuController.ts';
import type { TabContent } from './TabContent.ts';

const { ALL, SECONDHAND } = PetCategory;

/** A kind that can be taken home: its baby. */
const babyOf = (type: PetType): PetItemData =>
  new PetItemData({ petTypeId: type.getTypeId(), petName: type.getDefaultName(), petPoints: 0 });

/** Pets to take home: new ones, and those of other players. */
export class PetShopTab implements TabContent {
  readonly #categories: CategoryBar<PetCategory>;
  readonly #row: PetRow;
  readonly #filters: FilterButton;
  #category: PetCategory = ALL;
  #isOpen = true;

  constructor($content: ElementSet, menu: RoomMenuController, category: PetCategory) {
    this.#categories = new CategoryBar($new('div', 'categories').appendTo($content), FENBY_SHOP, (pressed) =>
      this.#show(pressed),
    );
    this.#row = new PetRow($content, menu);
    this.#filters = new FilterButton({
      wishes: ClientContext.get().getFenbyShopFilterPreference(),
      groups: [...FENBYS],
      // Opens the tab anew through the menu, which destroys this one and builds another. That one
      // requests the offers again and sifts them by the wishes as they then are.
      onChanged: () => menu.loadPetShop(SECONDHAND),
    });
    // The categories with at least one buyable kind; a set, as many kinds may share a category.
    const sold = new Set<PetCategory>(
      PetTypeFactory.get()
        .getAllPetTypesBuyable()
        .map((type) => type.getPetCategory()),
    );
    for (const { value } of FENBY_SHOP) {
      // A category with nothing to buy is hidden. ALL and SECONDHAND stay in any case, because
      // they are not looked up among the categories of the kinds.
      this.#categories.setHidden(value, value !== ALL && value !== SECONDHAND && !sold.has(value));
      if (sold.has(value) && PetTypeFactory.get().doesCategoryHaveNewPets(value))
        this.#categories.setCounter(value, '!');
    }
    this.#show(category);
  }

  getCategory(): PetCategory {
    return this.#category;
  }

  #show(category: PetCategory): void {
    this.#category = category;
    this.#categories.select(category);
    // The filter is for the offers of other players, so it shows in that category alone.
    this.#filters.toggle(category === SECONDHAND);
    if (category === SECONDHAND) {
      this.#showOffers();
      return;
    }
    const types = PetTypeFactory.get().getPetTypesInCategory(category);
    // Each buyable kind becomes a pet with zero points and its default name, made just for this
    // list.
    this.#row.show(types.filter((type) => type.isBuyable()).map(babyOf), PetItemViewType.PET_VIEW_SHOP);
  }

  /** They are asked for each time: they come and go. */
  #showOffers(): void {
    const show = (offers: readonly PetItemData[]) => {
      // The tab may be closed by now, or another category pressed; drawing then would put the
      // offers in the wrong place.
      if (this.#isOpen && this.#category === SECONDHAND) this.#row.show(offers, PetItemViewType.PET_VIEW_VISITOR);
    };
    // Emptied before the request, so the pets of the former category don't stand here while the
    // answer is on its way.
    this.#row.empty();
    pavrin.getGlobalPage().pipeRequest(
      'pets.2ndhand.get',
      {},
      (_handle, { u: records }) => {
        // Read when the answer comes, not when the request leaves.
        const wishes = ClientContext.get().getFenbyShopFilterPreference();
        show(choosePetOffers(records, wishes));
      },
      (_handle, refusal) => {
        console.warn('Could not load the pets that players sell', refusal);
        // An empty list makes the row say that there is nothing, where it would otherwise stay
        // blank.
        show([]);
      },
    );
  }

  removeThing(petId: Sid): void {
    this.#row.remove(petId);
  }

  destroy(): void {
    // Has to be set, as a request under way is not called back; its answer is dropped by this
    // flag.
    this.#isOpen = false;
    this.#filters.destroy();
    this.#categories.destroy();
    this.#row.destroy();
  }
}
