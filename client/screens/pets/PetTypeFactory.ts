/*
 * Asks the server once for the kinds of pets and the growth table, and answers lookups by kind,
 * category and points from what came. The instance is there as soon as init has sent the request,
 * but its lists stay empty until the answer is filed, so lookups belong after onSuccess. While
 * kinds are filed, one shared size grows to the largest sprite, and the visuals scale their
 * pictures by it.
 */
import { PetCategory } from '../../../contract/codes/pets.ts';
import { NEWBIE_LAST_LEVEL, NEWBIE_PET, PET_GROUND, petLevelOf } from '../../../contract/pets.ts';
import { pavrin } from '../../framework/pavrin.ts';
import { PetLevel } from './PetLevel.ts';
import { PetType } from './PetType.ts';
import type { Largest, PetVisual } from './PetVisual.ts';

/** All kinds of pets and the table by which they grow: asked for once, before anybody logs in. */
export class PetTypeFactory {
  static #instance: PetTypeFactory | undefined;

  readonly #types: PetType[] = [];
  readonly #typesById = new Map<number, PetType>();
  readonly #levels: PetLevel[] = [];
  /**
   * Handed by reference to the visuals, so it is changed in place; a new object here would leave
   * them scaling by the old one.
   */
  readonly #largest: Largest = { width: 0, height: 0 };

  static init(onSuccess: () => void, onError: () => void): void {
    PetTypeFactory.#instance = new PetTypeFactory(onSuccess, onError);
  }

  static get(): PetTypeFactory {
    if (!PetTypeFactory.#instance) throw new Error('PetTypeFactory.get was called before .init');
    return PetTypeFactory.#instance;
  }

  private constructor(onSuccess: () => void, onError: () => void) {
    pavrin.getGlobalPage().pipeRequest(
      'petsystem.get',
      {},
      (_handle, { petLevels, petTypes }) => {
        // Levels get the list that is still being filled, since getNextLevel and getPreviousLevel
        // search it later, when it is complete.
        for (const record of petLevels) this.#levels.push(new PetLevel(record, this.#levels));
        for (const record of petTypes) this.#file(PetType.fromJso(record, this.#largest));
        onSuccess();
      },
      () => {
        console.error('Error retrieving pet system from server!');
        onError();
      },
    );
  }

  #file(type: PetType): void {
    this.#types.push(type);
    this.#typesById.set(type.getTypeId(), type);
    for (const visual of type.getPetVisuals()) {
      const { sw, sy } = visual.getSprite();
      this.#largest.width = Math.max(this.#largest.width, sw);
      // A smaller sy means a taller pet: were the ground at 200, an sy of 50 would give a height
      // of 150.
      this.#largest.height = Math.max(this.#largest.height, PET_GROUND - sy);
    }
  }

  // Kinds

  getPetType(typeId: number): PetType | null {
    return this.#typesById.get(typeId) ?? null;
  }

  getAllPetTypes(): readonly PetType[] {
    return this.#types;
  }

  getAllPetTypesBuyable(): readonly PetType[] {
    return this.#types.filter((type) => type.isBuyable());
  }

  /** Also those that nobody can buy now. */
  getPetTypesInCategory(category: PetCategory): readonly PetType[] {
    if (category === PetCategory.ALL) return this.#types;
    return this.#types.filter((type) => type.getPetCategory() === category);
  }

  doesCategoryHaveNewPets(category: PetCategory): boolean {
    return this.getPetTypesInCategory(category).some((type) => type.isBuyable() && type.isNew());
  }

  isAnyTypesNew(): boolean {
    return this.doesCategoryHaveNewPets(PetCategory.ALL);
  }

  getMaxVisualWidth(): number {
    return this.#largest.width;
  }

  getMaxVisualHeight(): number {
    return this.#largest.height;
  }

  /** What a pet of this kind looks like with so many points. */
  getFromTypeAndPoints(typeId: number, points: number): PetVisual | null {
    const type = this.getPetType(typeId);
    if (!type) console.error(`Unknown petTypeId: ${typeId} (points=${points})`);
    // Points pick the level, the level its age, and the age the picture. For an unknown kind the
    // chain stops at type, so no level is looked up and the answer is null.
    return type?.getPetVisual(this.getPetLevelByPoints(points, typeId === NEWBIE_PET).getPetAge()) ?? null;
  }

  // Levels

  getPetLevels(): readonly PetLevel[] {
    return this.#levels;
  }

  getMaxPetLevelNumber(isNewbiePet: boolean): number {
    return isNewbiePet ? NEWBIE_LAST_LEVEL : this.#levels.length;
  }

  getPetLevelByPoints(points: number, isNewbiePet: boolean): PetLevel {
    const level = petLevelOf(this.#levels, points, isNewbiePet);
    if (!level) throw new Error('The server has sent no levels for pets');
    return level;
  }

  /** Null for a pet that grows no more. */
  getPetNextLevelByPoints(points: number, isNewbiePet: boolean): PetLevel | null {
    // The first level whose requirement lies above the points: with steps at 0, 50 and 120,
    // exactly 50 points lead to 120.
    return PetLevel.next(this.#levels, points, isNewbiePet);
  }
}
