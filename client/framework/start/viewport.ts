import { BrowserSupport } from '../environment/BrowserSupport.ts';
import { LayoutTarget } from '../environment/LayoutTarget.ts';
import { isOnItsSide, onTurn } from '../environment/orientation.ts';

/** Android web views round a width of 320 up to 360; one more costs at most a dark pixel at the side. */
const ANDROID_PHONE_WIDTH = 321;

/** Tells the browser how wide the page is drawn, now and whenever the device is turned. */
export function injectViewport(): void {
  const meta = document.createElement('meta');
  meta.name = 'viewport';
  meta.content = viewport();
  document.head.append(meta);
  onTurn(() => {
    meta.content = viewport();
  });
}

/** The app of an iPad is as high as its screen, also while the keyboard is there. Browsers have bars of their own. */
export function keepHeightOfIpad(): void {
  const support = BrowserSupport.get();
  if (!support.isIpad() || !support.isDeviceApp()) return;
  const { style } = document.documentElement;
  const keep = () => (style.height = isOnItsSide() ? '' : '1024px');
  keep();
  onTurn(keep);
}

function viewport(): string {
  const support = BrowserSupport.get();
  const phone = LayoutTarget.w320.isActive();
  const plainAndroid = support.isAndroid() && !support.isAndroidChromeWebview();
  let width = phone && plainAndroid ? ANDROID_PHONE_WIDTH : LayoutTarget.get().getWidth();
  let extra = '';
  if (!support.isDeviceApp()) width = widthInHand(width);
  else if (plainAndroid) extra = ', initial-scale=1, maximum-scale=1, target-densityDpi=device-dpi';
  else if (support.isIos()) extra = `,viewport-fit=cover${phone ? ',maximum-scale=1.28' : ''}`; // more would lose the bars
  if (plainAndroid && navigator.userAgent.includes(' GT-I9300 ')) document.body.classList.add('android_stretch_body');
  return `width=${width}, device-width=${width}, user-scalable=no${extra}`;
}

/** On its side a device shows more, not larger things: a phone would have 150 px left for the page and its bars. */
function widthInHand(layoutWidth: number): number {
  const support = BrowserSupport.get();
  const isTablet = support.isIpad() || support.isIpadInDisguise() || support.isAndroid();
  if (!isTablet && !support.isMobileBrowser()) return layoutWidth;
  // Android's tablets have the desktop's layout, half of which would lie beside their screen.
  const upright = Math.min(layoutWidth, LayoutTarget.w768.getWidth());
  if (!isOnItsSide()) return upright;
  const { width, height } = window.screen;
  return Math.round((upright * Math.max(width, height)) / Math.min(width, height));
}
