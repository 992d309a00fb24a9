import type { ElementSet } from '../../framework/dom/ElementSet.ts';

/** One answer of a poll that is being made. */
export interface PollOption {
  readonly $element: ElementSet;
  /** Words, the number of a picture or a look as JSON text; '' while it is empty. */
  getContent(): string | number;
  /** Its picture is on its way. */
  isBusy(): boolean;
  /** Its place among the answers that have been given; without one it is still empty. */
  setNumber(number: number | undefined): void;
  destroy(): void;
}
