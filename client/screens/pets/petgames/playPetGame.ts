import { PetGame } from '../../../../contract/pets.ts';
import { late } from '../../../framework/start/late.ts';
import type { PetItemData } from '../PetItemData.ts';

export interface PetGamePlay {
  pet: PetItemData;
  /** Of the player, so far. */
  highScore: number;
  isPowerPlay: boolean;
}

const openPetGame1 = late(
  () => import('../game1/PetGame1.ts'),
  ({ PetGame1 }, { pet, highScore, isPowerPlay }: PetGamePlay) => PetGame1.open(pet, highScore, undefined, isPowerPlay),
);

const openPetGame2 = late(
  () => import('../game2/PetGame2.ts'),
  ({ PetGame2 }, { pet, highScore, isPowerPlay }: PetGamePlay) => PetGame2.open(pet, highScore, undefined, isPowerPlay),
);

/** Opens a game, whose script comes with the first one who plays it. */
export function playPetGame(gameId: number, play: PetGamePlay): void {
  if (gameId === PetGame.MEMORY_DOORS) openPetGame1(play);
  else if (gameId === PetGame.BIRD_CATCH) openPetGame2(play);
}
