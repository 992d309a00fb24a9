import { BrowserSupport } from '../../framework/environment/BrowserSupport.ts';
import { LayoutTarget } from '../../framework/environment/LayoutTarget.ts';
import { blurFields } from '../../framework/overlays/focus.ts';
import { startInterval, stopTimer } from '../../framework/pages/timers.ts';
import { pavrin } from '../../framework/pavrin.ts';

/** The window has its size again when it has kept it for so long, in ms. */
const QUIET = 600;
const CHECK = 100;

/**
 * iPhones give the window its height back in steps when their keyboard goes: what slides in from below waits for that.
 * Everywhere else, and without their keyboard, `onGone` runs at once. When the page is left meanwhile, it is `onLeft`.
 */
export function whenSoftKeyboardIsGone(onGone: () => void, onLeft: () => void): void {
  const support = BrowserSupport.get();
  const isUp = document.activeElement?.matches('input, textarea') ?? false;
  if (!isUp || !support.isDeviceApp() || !support.isIos() || !LayoutTarget.w320.isActive()) {
    onGone();
    return;
  }
  blurFields();
  const page = pavrin.getPage();
  let lastResize = Date.now();
  const onResize = () => (lastResize = Date.now());
  const stop = () => {
    window.removeEventListener('resize', onResize);
    page.removeOnCloseFunction(leave);
    stopTimer(checking);
  };
  const leave = () => {
    stop();
    onLeft();
  };
  const check = () => {
    if (Date.now() - lastResize <= QUIET) return;
    stop();
    onGone();
  };
  window.addEventListener('resize', onResize);
  page.addOnCloseFunction(leave);
  const checking = startInterval(check, CHECK, page);
}
