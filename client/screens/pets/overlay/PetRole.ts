import type { PetViewUpdateType } from '../../../../contract/codes/pets.ts';
import type { ElementSet } from '../../../framework/dom/ElementSet.ts';
import type { PetPointBarController } from '../levelbar/PetPointBarController.ts';
import type { PetItemData } from '../PetItemData.ts';
import type { PetOverlayController } from './PetOverlayController.ts';

export interface PetInCard {
  pet: PetItemData;
  overlay: PetOverlayController;
  $element: ElementSet;
  /** None in the shop, where all begin. */
  levelBar: PetPointBarController | undefined;
}

/** What an owner, a visitor or a customer finds beside a pet. */
export interface PetRole {
  /** The pet is shown, or has changed. */
  decorate(): void;
  updateView?(kind: PetViewUpdateType): void;
  editName?(focusField: boolean): void;
  close?(): void;
}
