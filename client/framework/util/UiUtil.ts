import { $, type Elements } from '../dom/ElementSet.ts';
import { whenAnimationEnds } from './motionEnd.ts';
import { placeInContent, placeInPage } from './places.ts';

let increasingId = 0;

/** Draws the eye to something that has changed, such as a counter. */
export function wiggleElement(element: Elements): void {
  $(element).addClass('wiggle');
  whenAnimationEnds(element, () => $(element).removeClass('wiggle'));
}

/** Makes the document take in what was changed: before a transition starts from a state just set, or before measuring. */
export function flushDom(): void {
  document.getElementById('pavrin_content')?.getBoundingClientRect();
}

/** In the content area, in whole pixels. */
export function getCenterX(element: Elements): number {
  const { left, width } = placeInContent(element);
  return Math.trunc(left) + Math.trunc(width) / 2;
}

/** In the page, in whole pixels. */
export function getCenterY(element: Elements): number {
  const { top, height } = placeInPage(element);
  return Math.trunc(top) + Math.trunc(height) / 2;
}

/** A number that nothing else in this run has: 0, 1, 2 ... */
export const getNextId = (): number => increasingId++;
