import { ThemeController } from '../environment/ThemeController.ts';
import { showMissingScreen } from './loadingScreen.ts';
import { styleSheets } from './styleSheets.ts';
import { injectViewport } from './viewport.ts';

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
  injectViewport();
}
