import type { OwnedPetGame } from '../../../../contract/pets.ts';
import { Lumt } from '../../../framework/texts/Lumt.ts';
import type { TextId } from '../../../framework/texts/TextId.ts';

/** A game that one can play with a pet, and how good the player is at it. */
export class PetGameOverlayItem {
  readonly #record: OwnedPetGame;

  static newFromJso(record: OwnedPetGame): PetGameOverlayItem {
    return new PetGameOverlayItem(record);
  }

  private constructor(record: OwnedPetGame) {
    this.#record = record;
  }

  getGameId(): number {
    return this.#record.gameId;
  }

  getTitle(): string {
    return Lumt.get(this.#record.titleLumt as TextId);
  }

  getHighScore(): number {
    return this.#record.highScore;
  }
}
