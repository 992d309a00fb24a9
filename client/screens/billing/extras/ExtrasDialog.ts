import type { ElementSet } from '../../../framework/dom/ElementSet.ts';
import type { TimerKeeper } from '../../../framework/pages/timers.ts';

/** What Extras shows, until something else takes its place. */
export interface ExtrasPage {
  readonly $element: ElementSet;
  end(): void;
}

/** What the sections of Extras may do with the dialog that shows them. */
export interface ExtrasDialog {
  readonly timers: TimerKeeper;
  isOpen(): boolean;
  /** Puts a page in the place of the sections; only its own buttons lead back. */
  showPage(page: ExtrasPage): void;
  /** Builds the sections anew. */
  showSections(): void;
  /** What has opened above it stays. */
  close(): void;
}
