import { $, type ElementSet } from '../dom/ElementSet.ts';

let $templates: ElementSet | undefined;
const found = new Map<string, ElementSet>();

/** Hands out the templates of other markup than the page's own, as tests need it. */
export function setTemplates($markup: ElementSet): void {
  $templates = $markup;
  found.clear();
}

/**
 * A function that hands out fresh copies of ready-made markup. Each feature names its own, beside the template:
 *
 *     export const getSeeWhoTemplate$ = template('.seewho-container');
 */
export const template = (selector: string) => (): ElementSet => {
  const $template = found.get(selector) ?? part($templates ?? $('.templateArea'), selector);
  found.set(selector, $template);
  return $template.clone();
};

/** An element that a piece of markup must have: a wrong name is told at once, where `find` finds nothing. */
export function part($markup: ElementSet, selector: string): ElementSet {
  const $part = $markup.find(selector);
  if ($part.length === 0) throw new Error(`There is no '${selector}' in .${$markup.attr('class') ?? ''}`);
  return $part;
}
