import { slot } from '../slot.ts';

export type Timer = ReturnType<typeof setTimeout>;

/** Ends its timers when it ends itself: a page. */
export interface TimerKeeper {
  addTimeoutId(id: Timer): void;
  addIntervalId(id: Timer): void;
  /** The timer has run or was stopped. */
  forgetTimer(id: Timer): void;
}

/** Who ends a timer: a page when it is left, or with `true` nobody. Without an owner it is the current page. */
export type TimerOwner = TimerKeeper | true;

/** The page loader, as timers see it. In the phone app they run before there is one. */
export const timerKeepers = slot<{ getPage(): TimerKeeper; getGlobalPage(): TimerKeeper }>();

/** So short a time-out is a step of something that must be finished: no page ends it. */
const ALWAYS_RUNS = 100;

/** Runs `action` once after `delay` ms, unless its owner is gone by then. */
export function startTimeout(action: () => void, delay: number, owner?: TimerOwner): Timer {
  const keeper = delay > ALWAYS_RUNS && owner !== true ? (owner ?? timerKeepers.current?.getPage()) : undefined;
  const timer = setTimeout(() => {
    keeper?.forgetTimer(timer);
    action();
  }, delay);
  keeper?.addTimeoutId(timer);
  return timer;
}

/** Runs `action` every `period` ms for as long as its owner lives. */
export function startInterval(action: () => void, period: number, owner?: TimerOwner): Timer {
  const timer = setInterval(action, period);
  if (owner !== true) (owner ?? timerKeepers.current?.getPage())?.addIntervalId(timer);
  return timer;
}

/** Ends a timer before its owner does. The global page lives for a whole evening, and must not remember them all. */
export function stopTimer(timer: Timer | undefined): void {
  if (timer === undefined) return;
  clearTimeout(timer); // ends either kind
  timerKeepers.current?.getPage().forgetTimer(timer);
  timerKeepers.current?.getGlobalPage().forgetTimer(timer);
}
