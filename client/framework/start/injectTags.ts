import { BrowserSupport } from '../environment/BrowserSupport.ts';
import { LayoutTarget } from '../environment/LayoutTarget.ts';
import { ThemeController } from '../environment/ThemeController.ts';
import { showMissingScreen } from './loadingScreen.ts';
import { styleSheets } from './styleSheets.ts';

/** Android web views round a width of 320 up to 360; one more costs at most a dark pixel at the side. */
const ANDROID_PHONE_WIDTH = 321;

/** While the main script loads: dresses the page for the layout and the platform that it runs on. */
export function injectTags(): void {
  ThemeController.setThemeFromLocalStorage();
  for (const { address, isVital } of styleSheets()) {
    const link = document.createElement('link');
    link.rel = 'stylesheet';
    link.href = address;
    if (isVital) link.onerror = showMissingScreen;
    document.head.append(link);
  }
  const meta = document.createElement('meta');
  meta.name = 'viewport';
  meta.content = viewport();
  document.head.append(meta);
}

export function viewport(): string {
  const support = BrowserSupport.get();
  const layoutWidth = LayoutTarget.get().getWidth();
  const phone = LayoutTarget.w320.isActive();
  const plainAndroid = support.isAndroid() && !support.isAndroidChromeWebview();
  const width = plainAndroid && phone ? ANDROID_PHONE_WIDTH : layoutWidth;
  let extra = '';
  if (plainAndroid) {
    extra = ', initial-scale=1, maximum-scale=1, target-densityDpi=device-dpi';
    if (navigator.userAgent.includes(' GT-I9300 ')) document.body.classList.add('android_stretch_body');
  } else if (support.isIos()) {
    extra = `,viewport-fit=cover${phone ? ',maximum-scale=1.28' : ''}`; // more would lose the bars
  }
  return `width=${width}, device-width=${width}, user-scalable=no${extra}`;
}
