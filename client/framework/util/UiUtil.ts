import { showAlert } from '../dialogs/showAlert.ts';
import { showAlertUsingSimpleTextOverlay, showConfirm } from '../dialogs/showConfirm.ts';
import { $, type Elements } from '../dom/ElementSet.ts';
import { formatHeaderBackground, formatHeaderText } from '../texts/headerText.ts';
import { androidForceDomTreeRepaint } from './androidRepaint.ts';
import { expandTextArea } from './expandTextArea.ts';
import { whenAnimationEnds } from './motionEnd.ts';
import { placeInContent, placeInPage } from './places.ts';
import { easeInOutCubic, easeInOutCubicMiddleSkip, scrollToAnimation } from './scrollAnimation.ts';
import {
  formatTimeUntil,
  formatUnixtimestamp,
  formatUnixtimestampDateTime,
  formatUnixTimestampForOnlineStatus,
  formatUnixTimestampSinceMoreThanAMinute,
} from './timeTexts.ts';

let increasingId = 0;

/** Draws the eye to something that has changed, such as a counter. */
function wiggleElement(element: Elements): void {
  $(element).addClass('wiggle');
  whenAnimationEnds(element, () => $(element).removeClass('wiggle'));
}

/** Makes the document take in what was changed: before a transition starts from a state just set, or before measuring. */
function flushDom(): void {
  document.getElementById('pavrin_content')?.getBoundingClientRect();
}

/** In the content area, in whole pixels. */
function getCenterX(element: Elements): number {
  const { left, width } = placeInContent(element);
  return Math.trunc(left) + Math.trunc(width) / 2;
}

/** In the page, in whole pixels. */
function getCenterY(element: Elements): number {
  const { top, height } = placeInPage(element);
  return Math.trunc(top) + Math.trunc(height) / 2;
}

/** Helpers of every screen. What dialogs themselves need they take from the files beside this one. */
export const UiUtil = {
  showAlert,
  showAlertUsingSimpleTextOverlay,
  showConfirm,
  formatUnixtimestamp,
  formatUnixtimestampDateTime,
  formatUnixTimestampForOnlineStatus,
  formatUnixTimestampSinceMoreThanAMinute,
  formatTimeUntil,
  formatHeaderText,
  formatHeaderBackground,
  expandTextArea,
  scrollToAnimation,
  easeInOutCubic,
  easeInOutCubicMiddleSkip,
  wiggleElement,
  getCenterX,
  getCenterY,
  flushDom,
  /** A number that nothing else in this run has: 0, 1, 2 ... */
  getNextId: (): number => increasingId++,
  androidForceDomTreeRepaint,
};
