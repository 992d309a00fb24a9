/*
 * Describes the trade in pets to the common market code, which gets texts, request names and
 * functions from here. A purchase goes on to buyPet, and a withdrawn sale to the pet store.
 */
import { LevelRewardId } from '../../../contract/codes/levelRewards.ts';
import { NEWBIE_PET } from '../../../contract/pets.ts';
import type { OfferedPet } from '../../../contract/petTrades.ts';
import { $new } from '../../framework/dom/ElementSet.ts';
import type { ThingTrades } from '../../players/market/kinds.ts';
import { buyPet } from './buyPet.ts';
import { PetItemDataStore } from './PetItemDataStore.ts';
import { PetTypeFactory } from './PetTypeFactory.ts';

const SIZE = 80;

/** How players sell Fenbys to each other. */
export const petTrades: ThingTrades = {
  icon: 'paw',
  name: 6611,
  reward: LevelRewardId.REWARD_FENBYGARDEN,
  list: 'pets.2ndhand.get.from',
  takeBack: 'pets.item.cancelsale',

  paintOffer({ petTypeId, petPoints }: OfferedPet) {
    const $picture = $new('div').css({ width: SIZE, height: SIZE });
    const factory = PetTypeFactory.get();
    // An offer carries points and no age, so the age is worked out through the level; the newbie
    // pet is told apart there.
    const age = factory.getPetLevelByPoints(petPoints, petTypeId === NEWBIE_PET).getPetAge();
    factory.getPetType(petTypeId)?.getPetVisual(age)?.setAsBackground($picture, SIZE, SIZE);
    return $picture;
  },

  buy: ({ petId, diamonds, sapphires }: OfferedPet, outcome) => buyPet(petId, { diamonds, sapphires }, outcome),

  // Passes over a store that has not loaded the pet.
  setNotForSale: (petId) => PetItemDataStore.get().removeFromSaleIfLoaded(petId),
};
