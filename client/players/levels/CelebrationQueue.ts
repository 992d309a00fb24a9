import { Queue } from '../../framework/util/Queue.ts';
import { whenNobodyWrites } from '../../framework/util/writing.ts';

export interface Celebration {
  open(): void;
}

/** Celebrations of new levels wait here: one is open at a time, and the next follows when its end is told. */
class CelebrationQueue {
  readonly #waiting = new Queue<Celebration>();
  #isOpen = false;

  add(celebration: Celebration): void {
    this.#waiting.enqueue(celebration);
  }

  openNext(): void {
    whenNobodyWrites(() => {
      if (this.#isOpen) return;
      const next = this.#waiting.dequeue();
      if (!next) return;
      this.#isOpen = true;
      next.open();
    });
  }

  isUnderWay(): boolean {
    return this.#isOpen;
  }

  ended(): void {
    this.#isOpen = false;
  }
}

export const celebrations = new CelebrationQueue();
