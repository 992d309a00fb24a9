import { $new, type ElementSet } from '../../../framework/dom/ElementSet.ts';
import { part } from '../../../framework/pages/template.ts';
import type { Sum } from '../../../players/market/buyFromPlayer.ts';
import type { PetItemData } from '../PetItemData.ts';

/** What is asked for a pet: by its owner, or by the shop. Sapphires, where there are any, are the only price. */
export function priceOf(pet: PetItemData): Sum {
  const type = pet.getPetPetType();
  const price = pet.isForSale()
    ? { diamonds: pet.getDiamondPrice(), sapphires: pet.getPriceSapphires() }
    : { diamonds: type.getPrice(), sapphires: type.getPriceSapphires() };
  return price.sapphires ? { ...price, diamonds: 0 } : price;
}

/** Puts the price in the place of the name. */
export function showPrice($element: ElementSet, pet: PetItemData): void {
  const { diamonds, sapphires } = priceOf(pet);
  $element.find('.pet-overlay-item-name-textfield, .pet-overlay-item-name-edit-button').remove();
  const currency = sapphires ? 'sapphire' : 'diamond';
  const $price = $new('span', `pet-overlay-price number pet-overlay-price-${currency}`, String(sapphires || diamonds));
  part($element, '.pet-overlay-item-bottom-container').prepend($price);
}
