import type { PiluType as PiluTypeRecord } from '../../../contract/pilus.ts';

/** A kind of creature. Each player owns at most one of it, which a level reward brings. */
export class PiluType {
  readonly #record: PiluTypeRecord;

  static createFromJson(record: PiluTypeRecord): PiluType {
    return new PiluType(record);
  }

  private constructor(record: PiluTypeRecord) {
    this.#record = record;
  }

  getTypeId(): number {
    return this.#record.id;
  }

  /** Seconds of rest after it was sent. */
  getCooldown(): number {
    return this.#record.cooldown;
  }

  /** Diamonds that end a whole rest. */
  getCooldownPrice(): number {
    return this.#record.cooldownCost;
  }

  /** What its receiver gains. */
  getPoints(): number {
    return this.#record.points;
  }

  getLevelRewardId(): number {
    return this.#record.levelRewardId;
  }
}
