import type { PetRecord } from '../../../contract/pets.ts';
import { slot } from '../../framework/slot.ts';
import type { PetItemData } from './PetItemData.ts';

/** Where pets are kept, for those whom the store itself needs. It puts itself in when it starts. */
export interface PetShelf {
  adoptPet(record: PetRecord): PetItemData;
  updatePetItemData(petId: number, record: PetRecord): void;
  removePetFromMyPets(petId: number): void;
}

export const petShelf = slot<PetShelf>();
