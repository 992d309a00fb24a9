import { $, type Elements } from './ElementSet.ts';
import { runsAsScript } from './safeText.ts';

const RUNNING = 'script, object, embed, base, meta, animate, set';
/** Addresses that open or load something; pictures may hold their data. */
const ADDRESSES = ['href', 'xlink:href', 'action', 'formaction', 'src'];

/**
 * Fills an element with markup in which nothing can run: markup of the server, and whatever may hold words of
 * players that somebody has forgotten to put through `filterHTML`.
 */
export function insertInertMarkup(target: Elements, markup: string): void {
  const template = document.createElement('template');
  template.innerHTML = markup;
  for (const element of template.content.querySelectorAll(RUNNING)) element.remove();
  for (const element of template.content.querySelectorAll('*')) {
    for (const { name, value } of Array.from(element.attributes)) {
      const runs = ADDRESSES.includes(name) && !element.matches('img') && runsAsScript(value);
      if (runs || name.startsWith('on') || name === 'srcdoc') element.removeAttribute(name);
    }
  }
  $(target).get()?.replaceChildren(template.content);
}
