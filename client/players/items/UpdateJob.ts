/*
 * Sends a timer update every second to each offer that somebody sees, and drops those without
 * views. One timer serves them all; it stops on the first tick that finds the list empty, and the
 * next offer added starts it again.
 */
import { DressUpUpdateType } from '../../../contract/codes/items.ts';
import { startInterval, stopTimer, type Timer } from '../../framework/pages/timers.ts';
import type { ShopAvatarItemData } from './ShopAvatarItemData.ts';

const SECOND = 1000;

/** Lets countdowns tick, whichever page they are on, as long as somebody sees them. */
export class UpdateJob {
  readonly #items: ShopAvatarItemData[] = [];
  #timer: Timer | undefined;

  addToUpdateJob(item: ShopAvatarItemData): void {
    this.#items.push(item);
    this.#timer ??= startInterval(() => this.#tick(), SECOND, true);
  }

  #tick(): void {
    if (this.#items.length === 0) {
      stopTimer(this.#timer);
      this.#timer = undefined;
    }
    // Runs over a copy, because the splice below shortens the list.
    for (const item of this.#items.toReversed()) {
      if (item.hasViews()) item.updateViews(DressUpUpdateType.TIMER_UPDATE);
      else this.#items.splice(this.#items.indexOf(item), 1);
    }
  }
}
