import { uncachedAddress } from '../http.ts';

/** Browsers never ask again for a picture of a style sheet that has failed once. A new copy of the sheet makes them. */
export function refreshStyles(): void {
  for (const sheet of document.querySelectorAll<HTMLLinkElement>('link[rel="stylesheet"]')) {
    const copy = sheet.cloneNode() as HTMLLinkElement;
    copy.href = uncachedAddress(sheet.href.replace(/[?&]_=\d+$/, ''));
    copy.onload = () => sheet.remove();
    copy.onerror = () => copy.remove();
    sheet.after(copy);
  }
  for (const late of document.querySelectorAll('style')) late.replaceWith(late.cloneNode(true));
}
