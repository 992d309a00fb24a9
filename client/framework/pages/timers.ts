import { pavrin } from '../pavrin.ts';
import type { Page } from './Page.ts';

/** Who ends a timer: a page when it is left, or with `true` nobody. Without an owner it is the current page. */
export type TimerOwner = Page | true;

export type Timer = ReturnType<typeof setTimeout>;

/** So short a time-out is a step of something that must be finished: no page ends it. */
const ALWAYS_RUNS = 100;

/** Runs `action` once after `delay` ms, unless its owner is gone by then. */
export function startTimeout(action: () => void, delay: number, owner?: TimerOwner): Timer {
  const timer = setTimeout(action, delay);
  if (delay > ALWAYS_RUNS && owner !== true) (owner ?? currentPage())?.addTimeoutId(timer);
  return timer;
}

/** Runs `action` every `period` ms for as long as its owner lives. */
export function startInterval(action: () => void, period: number, owner?: TimerOwner): Timer {
  const timer = setInterval(action, period);
  if (owner !== true) (owner ?? currentPage())?.addIntervalId(timer);
  return timer;
}

// In the phone app timers run before there is a loader.
const currentPage = (): Page | undefined => (pavrin as typeof pavrin | undefined)?.getPage();
