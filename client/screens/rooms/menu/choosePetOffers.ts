import { PetCategory } from '../../../../contract/codes/pets.ts';
import { ThingType } from '../../../../contract/market.ts';
import type { OfferedPet } from '../../../../contract/petTrades.ts';
import type { ShopFilter } from '../../../players/accounts/ClientContext.ts';
import { filterOffers } from '../../../players/market/filterOffers.ts';
import { ownsThing } from '../../../players/market/kinds.ts';
import { PetItemData } from '../../pets/PetItemData.ts';
import { PetTypeFactory } from '../../pets/PetTypeFactory.ts';

/** A list with so many says enough. */
const MOST = 100;

/** Pets on offer as the player wants to see them. Unlike things, one that costs both currencies is wanted only with both. */
export function choosePetOffers(
  offers: readonly OfferedPet[],
  [showsDiamonds, showsSapphires, showsOwned, order, category]: Readonly<[...ShopFilter, category: number]>,
): PetItemData[] {
  const isWanted = (pet: PetItemData) =>
    pet.isBuyable() &&
    (showsDiamonds || !pet.getDiamondPrice()) &&
    (showsSapphires || !pet.getPriceSapphires()) &&
    (showsOwned || !ownsThing([pet.getPetTypeId(), ThingType.FENBY])) &&
    (category === PetCategory.ALL || category === pet.getPetCategory());
  const listed = offers
    .filter(({ petTypeId }) => PetTypeFactory.get().getPetType(petTypeId)) // the client may be older than a kind
    .map((record) => new PetItemData(record))
    .filter(isWanted)
    .map((pet) => ({
      pet,
      getDiamondPrice: () => pet.getDiamondPrice(),
      getSapphirePrice: () => pet.getPriceSapphires(),
      getInTimestamp: () => pet.getInTimestamp(),
    }));
  return filterOffers(listed, [true, true, true, order], ThingType.FENBY, ({ pet }) => pet.getPetTypeId())
    .slice(0, MOST)
    .map(({ pet }) => pet);
}
