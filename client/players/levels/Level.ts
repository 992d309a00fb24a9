import type { LevelRecord } from '../../../contract/accounts.ts';
import { makeErrorMsgWithStackTrace } from '../../framework/util/ErrorUtils.ts';

/** A step on the way up. Levels are numbered from 1. */
export class Level {
  readonly #record: LevelRecord;

  constructor(record: LevelRecord | undefined) {
    if (!record) throw new Error(makeErrorMsgWithStackTrace('jso must be defined when creating a new Level'));
    this.#record = record;
  }

  getLevelNumber(): number {
    return this.#record.level;
  }

  /** Of all points ever collected. */
  getRequiredPoints(): number {
    return this.#record.requiredPoints;
  }

  /** Diamonds for reaching it. */
  getCurrencyGained(): number {
    return this.#record.currencyGained;
  }

  getLevelRewardIds(): readonly number[] {
    return this.#record.levelRewardIds ?? [];
  }
}
