/*
 * Holds a pet's type, points and optional id, fixed from construction on, and looks up its type,
 * level and picture through the pets slot when asked. Records come in through fromJso and go out
 * through addToJso. Only the picture is kept once found; hash builds on it, while equals compares
 * the stored fields alone.
 */
import { type PetLevel, pets, type PetType, type PetVisual } from '../../screens/pets/slot.ts';

const NEWBIE_PET = 47;

interface PetFields {
  petTypeId?: number;
  petPoints?: number;
  petId?: number;
}

/** The pet that walks beside a figure. */
export class AvatarPet {
  readonly #petTypeId: number;
  readonly #petPoints: number;
  readonly #petId: number | null;
  #visual: PetVisual | null = null;

  /** A pet without an id of its own is known, but not seen. */
  constructor(petTypeId: number, petPoints: number, petId?: number | null) {
    // Written as `!(petPoints >= 0)`, the test also refuses NaN and the undefined that fromJso
    // passes on for an absent field; `petPoints < 0` would let both through.
    if (!petTypeId || !(petPoints >= 0)) {
      throw new Error(`Invalid petTypeId=${petTypeId} or petPoints=${petPoints}`);
    }
    this.#petTypeId = petTypeId;
    this.#petPoints = petPoints;
    this.#petId = petId ?? null;
  }

  static fromJso({ petTypeId, petPoints, petId }: PetFields): AvatarPet {
    return new AvatarPet(petTypeId as number, petPoints as number, petId);
  }

  getPetTypeId(): number {
    return this.#petTypeId;
  }

  getPetPoints(): number {
    return this.#petPoints;
  }

  getPetId(): number | null {
    return this.#petId;
  }

  getPetType(): PetType | null {
    return pets.current?.getPetType(this.#petTypeId) ?? null;
  }

  getPetLevel(): PetLevel | null {
    return pets.current?.getPetLevelByPoints(this.#petPoints, this.#petTypeId === NEWBIE_PET) ?? null;
  }

  getPetVisual(): PetVisual | null {
    if (this.#visual || !this.#petId) return this.#visual;
    const type = this.getPetType();
    if (!type) console.log(`Unknown pet type ${this.#petTypeId}`);
    const level = this.getPetLevel();
    // Kept only once type and level are both found, so a call made while the pets slot is empty
    // returns null and a later call tries again.
    if (type && level) this.#visual = type.getPetVisual(level.getPetAge());
    return this.#visual;
  }

  addToJso(record: PetFields): void {
    record.petTypeId = this.#petTypeId;
    record.petPoints = this.#petPoints;
    if (this.#petId !== null) record.petId = this.#petId;
  }

  clone(): AvatarPet {
    return new AvatarPet(this.#petTypeId, this.#petPoints, this.#petId);
  }

  /** Names the pet's picture and level; nothing where neither is seen. */
  hash(): string | null {
    // Points count only through the level, so pets that differ in points within one level can
    // share a hash although equals tells them apart.
    const visual = this.getPetVisual();
    return visual && `p${visual.hash}-${this.getPetLevel()?.getLevelNumber()}`;
  }

  equals(other: AvatarPet | null): boolean {
    return (
      other !== null &&
      this.#petTypeId === other.#petTypeId &&
      this.#petPoints === other.#petPoints &&
      this.#petId === other.#petId
    );
  }
}
