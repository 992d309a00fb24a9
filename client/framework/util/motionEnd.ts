import { $, type Elements } from '../dom/ElementSet.ts';
import { BrowserSupport } from '../environment/BrowserSupport.ts';
import { startTimeout, stopTimer } from '../pages/timers.ts';

/** A busy phone may be this late with an event. */
const PATIENCE = 500;

/** "0.3s, 80ms" in ms. */
const times = (list: string): number[] =>
  list.split(',').map((time) => Number.parseFloat(time) * (time.trim().endsWith('ms') ? 1 : 1000));

/** How long the element's longest transition or animation takes, delay included; 0 where it has none. */
function motionTime(element: Element, kind: 'transition' | 'animation'): number {
  const style = getComputedStyle(element);
  const delays = times(style.getPropertyValue(`${kind}-delay`));
  const rounds = kind === 'animation' ? style.animationIterationCount.split(',').map(Number.parseFloat) : [1];
  const all = times(style.getPropertyValue(`${kind}-duration`)).map(
    (duration, at) => duration * (rounds[at % rounds.length] ?? 1) + (delays[at % delays.length] ?? 0),
  );
  return Math.max(0, ...all.filter(Number.isFinite)); // an endless animation has no end to wait for
}

export interface MotionEndOptions {
  /** Count transitions of elements inside it too. */
  inside?: boolean;
}

function whenMotionEnds(
  kind: 'transition' | 'animation',
  elements: Elements,
  action: () => void,
  { inside = false }: MotionEndOptions = {},
): () => void {
  const element = $(elements).get();
  const support = BrowserSupport.get();
  const event = kind === 'transition' ? support.getTransitionEndEvent() : support.getAnimationEndEvent();
  const stop = () => {
    element?.removeEventListener(event, listener);
    stopTimer(latest);
  };
  const end = () => {
    stop();
    action();
  };
  const listener = (happened: Event) => {
    if (inside || happened.target === element) end();
  };
  element?.addEventListener(event, listener);
  const latest = startTimeout(end, element ? motionTime(element, kind) + PATIENCE : 0, true);
  return stop;
}

/**
 * Runs `action` exactly once: when the element's transition has ended, or when it should have ended long ago.
 * The event never comes where nothing changes, where the element is hidden or taken out, or where the app sleeps,
 * and what follows may be a child's diamonds: wait for the end of a motion in no other way.
 * Set the transition first. Returns how to stop waiting.
 */
export const whenTransitionEnds = (element: Elements, action: () => void, options?: MotionEndOptions): (() => void) =>
  whenMotionEnds('transition', element, action, options);

/** As `whenTransitionEnds`, for an animation. */
export const whenAnimationEnds = (element: Elements, action: () => void, options?: MotionEndOptions): (() => void) =>
  whenMotionEnds('animation', element, action, options);
