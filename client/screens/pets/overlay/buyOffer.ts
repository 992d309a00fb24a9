/*
 * Hands the asked price and the question to the common purchase between players, and adds what is
 * particular to a pet: how the request is built and where the bought pet goes.
 */
import { AudioClip } from '../../../framework/audio/AudioClip.ts';
import type { Question } from '../../../players/accounts/purchase.ts';
import { buyFromPlayer } from '../../../players/market/buyFromPlayer.ts';
import { PetItemDataStore } from '../PetItemDataStore.ts';
import type { ShownPet } from './PetRole.ts';
import { priceOf } from './showPrice.ts';

/** Takes a pet home that another player sells. */
export function buyOffer({ pet, overlay }: ShownPet, question: Question, onEnd: () => void): void {
  buyFromPlayer({
    name: 'pets.2ndhand.item.buy',
    price: priceOf(pet),
    question,
    request: ({ diamonds, sapphires }, paysFee) => ({ i: pet.getPetId(), d: diamonds, s: sapphires, f: paysFee }),
    onDone: ({ pet: bought }) => {
      AudioClip.AUDIOCLIP_DIAMONDS_SPEND.play();
      // The pet enters the player's store before the overlay hears of it by id and closes.
      PetItemDataStore.get().adoptPet(bought);
      overlay.petAdopted(bought.petId);
      overlay.closeOverlay();
    },
    onEnd,
  });
}
