import { LayoutTarget } from '../environment/LayoutTarget.ts';
import { addTemplates } from '../pages/template.ts';

/**
 * Styles and templates of a folder whose scripts come late; the build lets them call this first of all. Styles are given
 * by layout, those of all under "". They lie behind the first sheet in its order, whichever script comes first.
 */
export function addLooks(folder: string, styles: Record<string, string>, templates: string): void {
  if (templates) addTemplates(templates);
  addStyle(`all ${folder}`, styles['']);
  addStyle(`one ${folder}`, styles[LayoutTarget.get().getName()]);
}

function addStyle(place: string, css: string | undefined): void {
  if (!css) return;
  const style = document.createElement('style');
  style.dataset['place'] = place;
  style.textContent = css;
  const others = document.head.querySelectorAll<HTMLStyleElement>('style[data-place]');
  const next = [...others].find((other) => (other.dataset['place'] ?? '') > place);
  document.head.insertBefore(style, next ?? null);
}
