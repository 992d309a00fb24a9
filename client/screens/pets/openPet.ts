import { late } from '../../framework/start/late.ts';
import type { PetItemData } from './PetItemData.ts';
import type { PetMenu } from './PetMenu.ts';

/** A pet to be shown from near: one that is known, or an id. */
export interface PetToOpen {
  petId?: number;
  pet?: PetItemData;
  /** Only from the lists of a room. */
  menu?: PetMenu | undefined;
  /** Its name is to be written at once. */
  focusName?: boolean;
  /** A kind to take home. */
  isInShop?: boolean;
}

export const openPet = late(
  () => import('./overlay/PetOverlayController.ts'),
  ({ PetOverlayController }, { petId, pet, menu, focusName, isInShop }: PetToOpen) =>
    new PetOverlayController(petId, pet, menu, focusName, isInShop),
);
