import { part } from '../../../framework/pages/template.ts';
import { askFor } from '../buyPet.ts';
import { PetController } from '../PetController.ts';
import { bindBuyButton } from './bindBuyButton.ts';
import type { PetRole, PetInCard } from './PetRole.ts';
import { priceOf } from './showPrice.ts';

/** A player in the shop: a baby waits to be taken home. */
export class ShopRole implements PetRole {
  constructor(shown: PetInCard) {
    const { pet, overlay, $element } = shown;
    part($element, '.pet-overlay-item-games').remove();
    bindBuyButton(shown, (onEnd) => {
      const takeHome = () => {
        overlay.petAdopted();
        overlay.closeOverlay();
      };
      PetController.get().adoptPet(pet.getPetPetType(), askFor(priceOf(pet)), takeHome, onEnd);
    });
  }

  /** What the shop shows never changes. */
  decorate(): void {}
}
