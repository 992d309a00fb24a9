/*
 * Fills the pet slot and registers the pet thing before login, as soon as the pet types have been
 * initialised, and names the controller and the data store that follow after login. The functions
 * in the slot ask for the data store only when they are called, because the slot is filled before
 * that store is set up.
 */
import { PetAge, PetViewUpdateType } from '../../../contract/codes/pets.ts';
import type { Feature, Initialised } from '../../framework/start/Feature.ts';
import { addThingKind } from '../../players/market/kinds.ts';
import { openPet } from './openPet.ts';
import { PetController } from './PetController.ts';
import { PetItemDataStore } from './PetItemDataStore.ts';
import { petThing } from './petThing.ts';
import { PetTypeFactory } from './PetTypeFactory.ts';
import { pets as slot } from './slot.ts';

function followingChanged(petId: number): void {
  // This can be called through the slot before the store is ready; the list is empty then, and
  // nothing is updated. A pet that isn't among the player's own is passed over as well.
  const own = PetItemDataStore.isReady() ? PetItemDataStore.get().getMyPets() : [];
  own.find((pet) => pet.getPetId() === petId)?.updateViews(PetViewUpdateType.FOLLOW_UPDATE);
}

/** From now on figures are painted with their pets. */
const kinds: Initialised = {
  init(onSuccess, onError) {
    const open = () => {
      const factory = PetTypeFactory.get();
      slot.current = {
        getPetType: (id) => factory.getPetType(id),
        getPetLevelByPoints: (points, isNewbiePet) => factory.getPetLevelByPoints(points, isNewbiePet),
        openPet: (petId) => openPet({ petId }),
        showPet: (petId, element, width, height) =>
          PetItemDataStore.get().getPetFromId(petId, (pet) =>
            pet.getPetVisual()?.setAsBackground(element, width, height),
          ),
        showBaby: (typeId, element, width, height) =>
          factory.getPetType(typeId)?.getPetVisual(PetAge.BABY)?.setAsBackground(element, width, height),
        followingChanged,
      };
      addThingKind(petThing);
      onSuccess();
    };
    PetTypeFactory.init(open, onError);
  },
};

export const pets: Feature = {
  beforeLogin: { PetTypeFactory: kinds },
  afterLogin: { PetController, PetItemDataStore },
};
