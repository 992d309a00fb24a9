import DOMPurify from 'dompurify';

DOMPurify.setConfig({
  USE_PROFILES: { html: true },
  FORBID_TAGS: ['form', 'style'], // a form could ask for passwords, a style sheet dresses the whole page
  FORBID_ATTR: ['id', 'name'], // they would pass for elements of our own
  ADD_ATTR: ['target'],
  RETURN_DOM_FRAGMENT: true,
});

/** What is left of markup when everything that could run, load a page or pass for ours is gone. */
export const purify = (markup: string): Node => DOMPurify.sanitize(markup) as unknown as Node;
