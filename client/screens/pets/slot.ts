import type { AvatarSprite } from '../../../contract/AvatarSprite.ts';
import type { PetAge, PetCategory } from '../../../contract/codes/pets.ts';
import type { Elements } from '../../framework/dom/ElementSet.ts';
import { slot } from '../../framework/slot.ts';

/** Without them everybody walks alone. */
export interface Pets {
  /** Nothing for a kind that this client does not know. */
  getPetType(petTypeId: number): PetType | null;
  /** The level that a pet has reached; the newbies' own pet stops growing early. */
  getPetLevelByPoints(points: number, isNewbiePet: boolean): PetLevel;
  /** Shows a pet from near. */
  openPet(petId: number): void;
  /** Puts the picture of a pet into an element of this size, as soon as it is known. */
  showPet(petId: number, element: Elements, width: number, height: number): void;
  /** The same for the baby of a kind. */
  showBaby(petTypeId: number, element: Elements, width: number, height: number): void;
  /** A pet has begun to follow somebody, or has stopped: whoever shows it is told. */
  followingChanged(petId: number): void;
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

export const pets = slot<Pets>();
