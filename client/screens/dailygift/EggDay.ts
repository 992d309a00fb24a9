import { type DailyGiftState, type Egg, type EggRow, EGGS, GOLDEN_DAY } from '../../../contract/dailygift.ts';
import { build } from '../../framework/start/build.ts';
import { RealmUtil } from '../../framework/util/RealmUtil.ts';
import { Utils } from '../../framework/util/Utils.ts';

/** Developers and one realm do without the golden egg, and without games that are left. */
export const hasGoldenEgg = (): boolean => !build.isDebugTarget && RealmUtil.get().getRealmNameLowerCase() !== 'kr';

const DAYS = ['d1', 'd2', 'd3'] as const;

/** The eggs of one log-in: what is offered, and the row of days that today's belongs to. */
export class EggDay {
  /** Left to right. Whoever looks again finds the same. */
  readonly offered: readonly Egg[] = Utils.shuffleArray([...EGGS]).slice(0, GOLDEN_DAY);
  readonly row: EggRow;
  /** Days in a row before today. */
  readonly streak: number;
  /** 0 is Sunday. */
  readonly weekDay: number;
  isPicked = false;

  constructor({ streak_count: streak, week_day: weekDay, egg_jso: row }: DailyGiftState) {
    this.streak = streak;
    this.weekDay = weekDay;
    this.row = row ? (JSON.parse(row) as EggRow) : { d1: '', d2: '', d3: '' };
  }

  /** On the third day in a row the golden egg opens. */
  isGolden(): boolean {
    return this.streak === GOLDEN_DAY - 1 && hasGoldenEgg();
  }

  /** Today's place in the row, from 0. */
  getPlace(): number {
    return Math.min(this.streak, GOLDEN_DAY - 1);
  }

  pick(egg: Egg): void {
    this.isPicked = true;
    this.row[DAYS[this.getPlace()] ?? 'd3'] = egg;
  }

  /** The eggs in the order of their days; "" where there is none yet. */
  getEggs(): (Egg | '')[] {
    return DAYS.map((day) => this.row[day]);
  }

  /** The weekdays of the row. */
  getWeekDays(): number[] {
    return DAYS.map((_day, place) => (this.weekDay - this.streak + place + 7) % 7);
  }
}
