/*
 * Gives the market code a uniform way to draw a pet, to ask whether the player has one of that
 * kind, and to take in a new one. Ownership and receipt both go through the pet store.
 */
import { PetAge } from '../../../contract/codes/pets.ts';
import { ThingType } from '../../../contract/market.ts';
import { $new } from '../../framework/dom/ElementSet.ts';
import type { ThingKind } from '../../players/market/kinds.ts';
import { mainMenu } from '../mainmenu/slot.ts';
import { PetItemDataStore } from './PetItemDataStore.ts';
import { petTrades } from './petTrades.ts';
import { PetTypeFactory } from './PetTypeFactory.ts';

const SIZE = 80;
const LARGE = 90;

/** Pets as things that are shown, given and sold like others. */
export const petThing: ThingKind<typeof ThingType.FENBY> = {
  type: ThingType.FENBY,
  paint(typeId, isLarge, age = PetAge.BABY) {
    const size = isLarge ? LARGE : SIZE;
    const $picture = $new('div', 'pet-picture').css({ width: size, height: size });
    const fill = () => $picture.css({ 'background-size': 'contain', 'background-position': 'center bottom' });
    // With an unknown type, or no visual for this age, the box stays empty but keeps its size of
    // 80 or 90 pixels, so the layout holds.
    PetTypeFactory.get().getPetType(typeId)?.getPetVisual(age)?.setAsBackground($picture, size, size, false, fill);
    return $picture;
  },
  owns: (typeId) =>
    PetItemDataStore.get()
      .getMyPets()
      .some((pet) => pet.getPetTypeId() === typeId),
  receive: (record) => void PetItemDataStore.get().adoptPet(record),
  fly: (from) => mainMenu.current?.flyRoom(from),
  trades: petTrades,
};
