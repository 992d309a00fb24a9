import { BrowserSupport } from '../environment/BrowserSupport.ts';
import { LayoutTarget } from '../environment/LayoutTarget.ts';
import { cdnWrapUrl } from './cdnWrapUrl.ts';

interface StyleSheet {
  address: string;
  /** Without it there is no page to look at. */
  isVital: boolean;
}

/** What dresses the page for the layout and the platform that it runs on, in this order. */
export function styleSheets(): StyleSheet[] {
  const support = BrowserSupport.get();
  const sheet = `main_${LayoutTarget.get().getName()}.css`;
  if (window._indexhtml) {
    const platform = support.isAndroid() ? 'android' : 'ios';
    return [
      { address: sheet, isVital: true },
      { address: `css/platforms/${platform}.css`, isVital: false },
    ];
  }
  const platform = support.hasTouch() ? 'web_touch' : 'web_nontouch';
  return [
    { address: cdnWrapUrl(`/css/platforms/${platform}.css`), isVital: false },
    { address: cdnWrapUrl(`/${sheet}`), isVital: true },
  ];
}
