import { Dimensions } from '../../framework/Dimensions.ts';
import type { ElementSet } from '../../framework/dom/ElementSet.ts';
import { BrowserSupport } from '../../framework/environment/BrowserSupport.ts';
import { startTimeout } from '../../framework/pages/timers.ts';

/** Part of the page that Android's soft keyboard covers: the web view goes on reporting its full height. */
const COVERED = 0.46;
/** Some phones take the focus away for a moment right after they have given it, in ms. */
const FIRST_MOMENT = 500;
const KEYBOARD_GOES = 200;

/**
 * Keeps a screen's field above the soft keyboard. On iOS the web view shrinks by itself, and `onResize` can go to the
 * newest message. Returns how to end it.
 */
export function aboveSoftKeyboard($screen: ElementSet, onResize: () => void): () => void {
  const support = BrowserSupport.get();
  if (support.isDeviceApp() && support.isIos()) {
    window.addEventListener('resize', onResize);
    return () => window.removeEventListener('resize', onResize);
  }
  if (!support.isAndroid()) return () => undefined;
  let focusedAt = 0;
  const lift = (height: number) => $screen.css('--keyboard', `${height}px`);
  const isWriting = () => $screen.find('.chatTextArea:focus').length > 0;
  $screen.on('focusin', () => {
    if (!isWriting()) return;
    focusedAt = Date.now();
    window.deviceBridge?.keyboard?.show?.();
    lift(Math.floor(COVERED * Dimensions.get().getMainAreaHeight()));
  });
  $screen.on('focusout', () => {
    const comeDown = () => {
      if (!isWriting()) lift(0);
    };
    startTimeout(comeDown, Math.max(KEYBOARD_GOES, focusedAt + FIRST_MOMENT - Date.now()), true);
  });
  return () => undefined;
}
