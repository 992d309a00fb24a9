/*
 * Words the question for a purchase and buys a pet from another player through buyFromPlayer, then
 * files it with the player's own pets and reports to the caller.
 */
import type { PetRecord } from '../../../contract/pets.ts';
import { AudioClip } from '../../framework/audio/AudioClip.ts';
import { Lumt } from '../../framework/texts/Lumt.ts';
import type { Question } from '../../players/accounts/purchase.ts';
import { buyFromPlayer, type Sum } from '../../players/market/buyFromPlayer.ts';
import { PetItemDataStore } from './PetItemDataStore.ts';

/** What is asked before the money for a pet goes. */
export function askFor({ diamonds, sapphires }: Sum): Question {
  // A sapphire price wins: 3 sapphires and 20 diamonds ask about the 3, and diamonds are named
  // only when sapphires are 0 or absent.
  const text = sapphires
    ? Lumt.get(2413).replace('$SAPPHIRES$', String(sapphires))
    : Lumt.get(1911).replace('$DIAMONDS$', String(diamonds));
  return { text, title: 1910, yes: 1054, no: 1035 };
}

interface Outcome {
  onBought: (pet: PetRecord) => void;
  /** Somebody else was faster. */
  onGone?: () => void;
  /** However it ends. */
  onEnd: () => void;
}

/** Takes a pet home that another player sells. */
export function buyPet(petId: number, price: Sum, { onBought, onGone, onEnd }: Outcome): void {
  buyFromPlayer({
    name: 'pets.2ndhand.item.buy',
    price,
    question: askFor(price),
    request: ({ diamonds, sapphires }, paysFee) => ({ i: petId, d: diamonds, s: sapphires, f: paysFee }),
    onDone({ pet }) {
      AudioClip.AUDIOCLIP_DIAMONDS_SPEND.play();
      // Before onBought, so that the caller already finds the pet in the store.
      PetItemDataStore.get().adoptPet(pet);
      onBought(pet);
    },
    // Only a refusal that carries a uiid counts as gone; others pass without a call here.
    onRefused: ({ uiid }) => {
      if (uiid !== undefined) onGone?.();
    },
    onEnd,
  });
}
