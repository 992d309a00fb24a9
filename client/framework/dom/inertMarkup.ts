import { $new, type ElementSet } from './ElementSet.ts';
import { runsAsScript } from './safeText.ts';

const RUNNING = 'script, object, embed, base, meta, animate, set';
/** Addresses that open or load something; pictures may hold their data. */
const ADDRESSES = ['href', 'xlink:href', 'action', 'formaction', 'src'];

/** Markup of the server as an element, in which nothing can run: what it shows may hold words of other people. */
export function inertMarkup(markup: string): ElementSet {
  const template = document.createElement('template');
  template.innerHTML = markup;
  for (const element of template.content.querySelectorAll(RUNNING)) element.remove();
  for (const element of template.content.querySelectorAll('*')) {
    for (const { name, value } of Array.from(element.attributes)) {
      const runs = ADDRESSES.includes(name) && !element.matches('img') && runsAsScript(value);
      if (runs || name.startsWith('on') || name === 'srcdoc') element.removeAttribute(name);
    }
  }
  const content = $new('div');
  content.get()?.append(template.content);
  return content;
}
