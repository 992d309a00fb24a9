import { tellRefusal } from '../../../framework/dialogs/tellRefusal.ts';
import type { CenteredOverlay } from '../../../framework/overlays/CenteredOverlay.ts';
import { pavrin } from '../../../framework/pavrin.ts';
import { PetGameFinished } from './PetGameFinished.ts';
import type { PetGamePlay } from './playPetGame.ts';

/** A game is over: the server takes the score, then the results take the place of the game. */
export function sendScore(gameId: number, score: number, play: PetGamePlay, overlay: CenteredOverlay): void {
  const { pet, highScore, isPowerPlay } = play;
  pavrin.getGlobalPage().pipeRequest(
    'pet.game.play',
    { score, petId: pet.getPetId(), gameId, pplay: isPowerPlay },
    () => {
      overlay.closeOnlyThis();
      pet.giveGamePoints(score);
      PetGameFinished.show(score, highScore, gameId, pet, isPowerPlay);
    },
    (_handle, refusal) => {
      tellRefusal(refusal);
      overlay.closeOnlyThis();
    },
  );
}
