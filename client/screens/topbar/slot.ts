import type { SCROLL_DIRECTION } from '../../../contract/codes/interface.ts';
import type { PageBar } from '../../framework/bars.ts';
import type { Elements } from '../../framework/dom/ElementSet.ts';
import { slot } from '../../framework/slot.ts';
import type { Level } from '../../players/levels/Level.ts';

/** The counters of points, diamonds and sapphires. They start with the totals of the session record. */
export interface Topbar extends PageBar {
  // Phones: the row of counters that rolls down
  toggleFloatingTopbar(direction: SCROLL_DIRECTION): void;
  setKeepFloatingTopBarOpen(keep: boolean): void;

  // Gains fly from a point of the content area, where one is given, for `duration` seconds
  clientDataAddPoints(points: number, x?: number, y?: number, duration?: number): void;
  clientDataAddDiamonds(diamonds: number, x?: number, y?: number, duration?: number): void;
  clientDataAddSapphires(sapphires: number, x?: number, y?: number, duration?: number): void;
  clientDataAddAniventSeparatedCurrency(
    diamonds: number,
    x: number,
    y: number,
    batches: number,
    duration?: number,
  ): void;
  /**
   * The counter blinks, then `onDone` follows. Of an amount larger than what the counter shows nothing is seen,
   * and `onDone` does not follow; the counter still ends at the session record's total.
   */
  clientDataSubtractDiamonds(diamonds: number, error: boolean, onDone?: () => void): void;
  clientDataSubtractSapphires(sapphires: number, error: boolean, onDone?: () => void): void;

  // Points and levels
  /** Tells the counter the total before a gain. */
  sanityCheckTargetPoints(totalPoints: number): void;
  adjustPoints(pointsIntoLevel: number): void;
  /** Runs the callback when no points fly or count any more. */
  _addOnEndPointsUpdatingCallback(callback: () => void): void;
  onLevelUp(level: Level): void;

  /** The server knows how many points there are. */
  pointsSanityCheck(): void;

  /** How many creatures are ready; the counter hides at 0, and pulses with `blink`. */
  setPokesReady(count: number, blink: boolean): void;
  /** Phones: the buttons of friends and cafe count anew what nobody has seen. */
  updateUnseenMsgCounter(): void;

  disableTopBarClicks(): void;
  enableTopBarClicks(): void;

  // Layers
  showUnderDim(): void;
  /** The element with both currencies, which a celebration may borrow. */
  getCurrencyElement(): Elements;
  setCurrencyElement(): void;
}

/** There from when the frame stands. */
export const topbar = slot<Topbar>();
