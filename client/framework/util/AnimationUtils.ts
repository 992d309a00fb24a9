import type { AnimationFade } from '../../../contract/codes/interface.ts';
import { $, type Elements } from '../dom/ElementSet.ts';
import { whenTransitionEnds } from './motionEnd.ts';
import { placeInContent } from './places.ts';

const FADE_MS = 700;
const FLIGHT_SECONDS = 0.7;

/** Fades an element in, out, or to an opacity in between. */
function animateFade(
  element: Elements,
  fadeType: AnimationFade,
  onEnd?: () => void,
  customOpacity?: number,
  customDurationMs?: number,
): void {
  $(element).css({
    transition: `opacity ${customDurationMs || FADE_MS}ms ease-in-out`,
    opacity: customOpacity || fadeType,
  });
  if (onEnd) whenTransitionEnds(element, onEnd);
}

/**
 * Moves an element until its upper left corner is at a point of the content area.
 * `onEnd` follows in any case: what flies is often a reward that must be counted.
 */
function animatePathToCoordinates(
  element: Elements,
  targetX: number,
  targetY: number,
  useDefaultTransition: boolean,
  durationSec?: number,
  onEnd?: () => void,
): void {
  const { left, top } = placeInContent(element);
  const flying = $(element);
  if (useDefaultTransition) flying.css('transition', `transform ${durationSec || FLIGHT_SECONDS}s ease-out`);
  flying.css('transform', `translate(${targetX - left}px, ${targetY - top}px)`);
  if (onEnd) whenTransitionEnds(element, onEnd, { inside: true });
}

/** Moves an element onto another one, with `toMiddle` onto its centre. */
function animatePathToElement(
  element: Elements,
  target: Elements,
  useDefaultTransition: boolean,
  durationSec?: number,
  onEnd?: () => void,
  toMiddle = false,
  offsetX = 0,
  offsetY = 0,
): void {
  const goal = placeInContent(target);
  const { width, height } = placeInContent(element);
  const x = goal.left + offsetX + (toMiddle ? (goal.width - width) / 2 : 0);
  const y = goal.top + offsetY + (toMiddle ? (goal.height - height) / 2 : 0);
  animatePathToCoordinates(element, x, y, useDefaultTransition, durationSec, onEnd);
}

export const AnimationUtils = { animateFade, animatePathToCoordinates, animatePathToElement };
