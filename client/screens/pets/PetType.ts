import { PetAge, type PetCategory } from '../../../contract/codes/pets.ts';
import type { PetTypeRecord } from '../../../contract/pets.ts';
import { Lumt } from '../../framework/texts/Lumt.ts';
import { type Largest, PetVisual } from './PetVisual.ts';

/** A kind of pet, as the server describes it once. */
export class PetType {
  readonly #record: PetTypeRecord;
  readonly #defaultName: string;
  readonly #visuals: readonly PetVisual[];

  static fromJso(record: PetTypeRecord, largest: Readonly<Largest>): PetType {
    return new PetType(record, largest);
  }

  private constructor(record: PetTypeRecord, largest: Readonly<Largest>) {
    this.#record = record;
    this.#defaultName = Lumt.get(record.defaultNameLumt);
    this.#visuals = Object.values(PetAge).flatMap((age) => {
      const visual = record.petVisuals[age];
      return visual ? new PetVisual(visual, record.typeId, age, largest) : [];
    });
  }

  getTypeId(): number {
    return this.#record.typeId;
  }

  getPetCategory(): PetCategory {
    return this.#record.petCategory;
  }

  getPetVisuals(): readonly PetVisual[] {
    return this.#visuals;
  }

  getPetVisual(age: PetAge): PetVisual | null {
    return this.#visuals[age] ?? null;
  }

  /** The name of a pet whose owner has not chosen one. */
  getDefaultName(): string {
    return this.#defaultName;
  }

  getTreatSoundId(): number {
    return this.#record.treatSoundId;
  }

  /** Diamonds. */
  getPrice(): number {
    return this.#record.priceDiamonds;
  }

  getPriceSapphires(): number {
    return this.#record.priceSapphires ?? 0;
  }

  /** Paid in sapphires, whatever it costs in diamonds. */
  isSapphirePet(): boolean {
    return this.getPriceSapphires() > 0;
  }

  isBuyable(): boolean {
    return this.#record.isBuyable;
  }

  isNew(): boolean {
    return this.#record.isNew;
  }

  /** Unix seconds. */
  getTsIn(): number | undefined {
    return this.#record.tsIn;
  }

  /** 0 for no end. */
  getTsOut(): number {
    return this.#record.tsOut ?? 0;
  }

  /** The pet shop lists kinds and the pets of other players side by side, and asks both the same. */
  is2ndHandItem(): boolean {
    return false;
  }
}
