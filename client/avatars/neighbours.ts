import type { PetAge, PetCategory } from '../../contract/codes/pets.ts';
import type { AvatarSprite } from '../../contract/AvatarSprite.ts';

/** What figures need of features that come later; `client/main.ts` fills these in. */
export interface Neighbours {
  /** Without them everybody walks alone. */
  pets?: Pets;
  /** Address of the picture behind a look, below the client's root. */
  getLookBgUrl?(backgroundId: number | null): string;
}

export const neighbours: Neighbours = {};

export interface Pets {
  /** Nothing for a kind that this client does not know. */
  getPetType(petTypeId: number): PetType | null;
  /** The level that a pet has reached; the newbies' own pet stops growing early. */
  getPetLevelByPoints(points: number, isNewbiePet: boolean): PetLevel;
  /** Shows a pet from near. */
  openPet(petId: number): void;
}

export interface PetType {
  getPetCategory(): PetCategory;
  getPetVisual(age: PetAge): PetVisual | null;
}

export interface PetLevel {
  getLevelNumber(): number;
  getPetAge(): PetAge;
}

/** What a kind of pet looks like at one age. */
export interface PetVisual {
  /** Unlike that of every other picture. */
  readonly hash: string;
  /** The picture's box around the pet's feet, and the feet's place beside the figure; above 0 where it flies. */
  getSprite(): AvatarSprite;
  /** Null while it loads, false when nobody has it. */
  getImageNonBlocking(): HTMLImageElement | null | false;
}
