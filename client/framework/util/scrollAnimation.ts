import { lessMotion } from '../environment/lessMotion.ts';

/** Tells where a scrolled area stands, and with an argument moves it. */
export interface ScrollFunction {
  (): number;
  (position: number): unknown;
}

/** Nobody can follow more than this: a longer way skips its middle. */
const LONGEST_SEEN = 2000;

/** Position at time `t` of `d`, from `b` on by `c` in all. */
export function easeInOutCubic(t: number, b: number, c: number, d: number): number {
  const u = t / (d / 2);
  return u < 1 ? b + (c / 2) * u ** 3 : b + (c / 2) * ((u - 2) ** 3 + 2);
}

/** As `easeInOutCubic`, but it runs through the first and the last thousand pixels only. */
export function easeInOutCubicMiddleSkip(t: number, b: number, c: number, d: number): number {
  const u = t / (d / 2);
  const way = c < 0 ? -LONGEST_SEEN / 2 : LONGEST_SEEN / 2;
  return u < 1 ? b + way * u ** 3 : b + c + way * (u - 2) ** 3;
}

/** Scrolls to `endY`; `onComplete` follows even when the page has changed meanwhile. */
export function scrollToAnimation(
  scroll: ScrollFunction,
  endY: number,
  durationMs: number,
  onComplete?: () => void,
): void {
  const start = scroll();
  const change = endY - start;
  if (change === 0) {
    onComplete?.();
    return;
  }
  const started = performance.now();
  const duration = lessMotion.matches ? 0 : durationMs;
  const ease = Math.abs(change) > LONGEST_SEEN ? easeInOutCubicMiddleSkip : easeInOutCubic;
  const step = () => {
    const elapsed = performance.now() - started;
    if (elapsed >= duration) {
      scroll(endY);
      onComplete?.();
      return;
    }
    requestAnimationFrame(step);
    scroll(ease(elapsed, start, change, duration));
  };
  requestAnimationFrame(step);
}
