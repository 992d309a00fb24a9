import { SCROLL_DIRECTION } from '../../../contract/codes/interface.ts';
import { $, type ElementSet } from '../../framework/dom/ElementSet.ts';
import { BrowserSupport } from '../../framework/environment/BrowserSupport.ts';
import { startTimeout, stopTimer, type Timer } from '../../framework/pages/timers.ts';
import { pavrin } from '../../framework/pavrin.ts';
import { whenTransitionEnds } from '../../framework/util/motionEnd.ts';
import { flushDom } from '../../framework/util/UiUtil.ts';

/** Once everything has been counted, the row stays down for so many ms. */
const STAYS = 2000;

/** Phones: the row of counters, which rolls down from under the row that always stays. Elsewhere there is none. */
export class FloatingRow {
  readonly #$row: ElementSet;
  readonly #isBusy: () => boolean;
  readonly #openClass = BrowserSupport.get().isAndroid() ? 'androidOpen' : 'open';
  #isOpen = false;
  /** The page wants it down, which may be another than when the overlays over it opened. */
  #isDownForPage = false;
  /** What the overlay on top wants; undefined without one. */
  #isDownForOverlay: boolean | undefined;
  /** Something is about to be counted. */
  #isKeptOpen = false;
  #closing: Timer | undefined;

  constructor($row: ElementSet, isBusy: () => boolean) {
    this.#$row = $row;
    this.#isBusy = isBusy;
  }

  isOpen(): boolean {
    return this.#isOpen;
  }

  /** False where there is nothing to roll down. */
  open(onOpen?: () => void): boolean {
    if (this.#$row.length === 0) return false;
    if (this.#isOpen) return true;
    this.#isOpen = true;
    this.#$row.addClass(this.#openClass);
    $('#frame').addClass('topbarOpen');
    if (BrowserSupport.get().isAndroid()) {
      flushDom();
      onOpen?.();
    } else if (onOpen) {
      whenTransitionEnds(this.#$row, onOpen);
    }
    return true;
  }

  close(): void {
    if (!this.#isOpen || this.#isAlwaysOpen || this.#isKeptOpen) return;
    this.#isOpen = false;
    this.#$row.removeClass(this.#openClass);
    $('#frame').removeClass('topbarOpen');
  }

  toggle(direction: SCROLL_DIRECTION): void {
    if (direction !== SCROLL_DIRECTION.UP) {
      this.close();
      return;
    }
    if (!this.#isBusy()) {
      stopTimer(this.#closing); // it is wanted now, whatever was counted before
      this.#isKeptOpen = false;
    }
    this.open();
  }

  keepOpen(isKept: boolean): void {
    this.#isKeptOpen = isKept;
    if (isKept) stopTimer(this.#closing); // that was for what was counted before
  }

  get #isAlwaysOpen(): boolean {
    return this.#isDownForOverlay ?? this.#isDownForPage;
  }

  setAlwaysOpen(isAlwaysOpen: boolean): void {
    this.#isDownForPage = isAlwaysOpen;
  }

  rollFor(isDownForOverlay: boolean | undefined): void {
    this.#isDownForOverlay = isDownForOverlay;
    if (this.#isAlwaysOpen) this.open();
    else this.close();
  }

  /** Some motion has ended: after the last one the row goes. */
  closeSoon(): void {
    stopTimer(this.#closing);
    const close = () => {
      this.#isKeptOpen = false;
      if (!this.#isBusy()) this.close();
    };
    this.#closing = startTimeout(close, STAYS, pavrin.getGlobalPage());
  }
}
