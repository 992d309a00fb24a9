import type { ClientDataRecord } from '../../../contract/accounts.ts';
import { LayoutTarget } from '../../framework/environment/LayoutTarget.ts';
import { LevelUpController } from '../levels/LevelUpController.ts';
import { topbar, type Topbar } from '../../screens/topbar/slot.ts';

/**
 * What the player has collected. A change counts here first and is shown by the top bar then, which may take its time;
 * a top bar that starts later begins with these totals, so that nothing is counted twice.
 */
export class Purse {
  #points: number;
  #diamonds: number;
  #sapphires: number;
  /** Changes that the counters are still rolling down for. */
  readonly #waiting: ((bar?: Topbar) => void)[] = [];

  constructor({ points, currency, sapphires }: ClientDataRecord) {
    this.#points = points;
    this.#diamonds = currency;
    this.#sapphires = sapphires;
  }

  getPoints(): number {
    return this.#points;
  }

  getDiamonds(): number {
    return this.#diamonds;
  }

  getSapphires(): number {
    return this.#sapphires;
  }

  /** Enough points bring the next level, once they have been counted before the player's eyes. */
  addPoints(points: number, x?: number, y?: number, duration?: number): void {
    topbar.current?.sanityCheckTargetPoints(this.#points);
    this.#whenCountersShow((bar) => {
      this.#points += points;
      const check = () => LevelUpController.get().checkForLevelUp(this.#points);
      bar?.clientDataAddPoints(points, x, y, duration);
      if (bar) bar._addOnEndPointsUpdatingCallback(check);
      else check();
    });
  }

  /** The server knows better. */
  setPoints(totalPoints: number, pointsOfLevel: number): void {
    this.#points = totalPoints;
    topbar.current?.adjustPoints(totalPoints - pointsOfLevel);
  }

  addDiamonds(diamonds: number, x?: number, y?: number, duration?: number): void {
    this.#whenCountersShow((bar) => {
      this.#diamonds += diamonds;
      bar?.clientDataAddDiamonds(diamonds, x, y, duration);
    });
  }

  addDiamondsInBatches(diamonds: number, x: number, y: number, batches: number, duration?: number): void {
    this.#whenCountersShow((bar) => {
      this.#diamonds += diamonds;
      bar?.clientDataAddAniventSeparatedCurrency(diamonds, x, y, batches, duration);
    });
  }

  addSapphires(sapphires: number, x?: number, y?: number, duration?: number): void {
    this.#whenCountersShow((bar) => {
      this.#sapphires += sapphires;
      bar?.clientDataAddSapphires(sapphires, x, y, duration);
    });
  }

  subtractDiamonds(diamonds: number, onDone?: () => void): void {
    this.#whenCountersShow((bar) => {
      this.#diamonds -= diamonds;
      if (bar) bar.clientDataSubtractDiamonds(diamonds, false, onDone);
      else onDone?.();
    });
  }

  subtractSapphires(sapphires: number, onDone?: () => void): void {
    this.#whenCountersShow((bar) => {
      this.#sapphires -= sapphires;
      if (bar) bar.clientDataSubtractSapphires(sapphires, false, onDone);
      else onDone?.();
    });
  }

  /** On phones the counters roll down first. What follows meanwhile waits its turn, or a refund would come before the spend. */
  #whenCountersShow(action: (bar?: Topbar) => void): void {
    const bar = topbar.current;
    if (!bar || !LayoutTarget.w320.isActive()) {
      action(bar);
      return;
    }
    bar.setKeepFloatingTopBarOpen(true);
    if (this.#waiting.length === 0 && bar.floatingTopbarIsOpen()) {
      action(bar);
      return;
    }
    this.#waiting.push(action);
    if (this.#waiting.length > 1) return;
    bar.openFloatingTopbar(() => {
      for (const next of this.#waiting.splice(0)) next(bar);
    });
  }
}
