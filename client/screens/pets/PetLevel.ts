import type { PetAge } from '../../../contract/codes/pets.ts';
import { NEWBIE_LAST_LEVEL, petAgeOf, petLevelOf, type PetLevelRecord } from '../../../contract/pets.ts';
import { makeErrorMsgWithStackTrace } from '../../framework/util/ErrorUtils.ts';
import { RealmUtil } from '../../framework/util/RealmUtil.ts';

/** A step of the table by which all pets grow. */
export class PetLevel {
  readonly requiredPoints: number;
  readonly #record: PetLevelRecord;
  /** All levels, in their order. */
  readonly #table: readonly PetLevel[];

  /** The next level for a pet with so many points; null for one that grows no more. */
  static next(table: readonly PetLevel[], points: number, isNewbiePet: boolean): PetLevel | null {
    const reachable = isNewbiePet ? table.slice(0, NEWBIE_LAST_LEVEL) : table;
    return reachable.slice(1).find(({ requiredPoints }) => requiredPoints > points) ?? null;
  }

  constructor(record: PetLevelRecord | undefined, table: readonly PetLevel[]) {
    if (!record) throw new Error(makeErrorMsgWithStackTrace('jso must be defined when creating a new PetLevel'));
    this.#record = record;
    this.#table = table;
    this.requiredPoints = record.requiredPoints;
  }

  getLevelNumber(): number {
    return this.#record.level;
  }

  getRequiredPoints(): number {
    return this.requiredPoints;
  }

  /** What the owner gains when a pet gets here. */
  getAvatarPointsGained(): number {
    return this.#record.avatarPointsGained;
  }

  getPetAge(): PetAge {
    return petAgeOf(this.#record.level);
  }

  /** Null at the top. */
  getNextLevel(isNewbiePet: boolean): PetLevel | null {
    return PetLevel.next(this.#table, this.requiredPoints, isNewbiePet);
  }

  /** The first level has none before it, and answers with itself. */
  getPreviousLevel(isNewbiePet: boolean): PetLevel {
    return petLevelOf(this.#table, Math.max(0, this.requiredPoints - 1), isNewbiePet) ?? this;
  }

  /** What a treat from a player of this level is worth. */
  getTreatPoints(accountLevel: number): number {
    return RealmUtil.get().getPetTreatPoints(accountLevel, this.#record.level);
  }
}
