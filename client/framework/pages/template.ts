import { $, $new, type ElementSet } from '../dom/ElementSet.ts';
import { parseFJOR } from './fjorTagFactory.ts';

let $templates: ElementSet | undefined;
const found = new Map<string, ElementSet>();
/** What has come with late scripts, until somebody looks for a template. */
const late: string[] = [];

/** Hands out the templates of other markup than the page's own, as tests need it. */
export function setTemplates($markup: ElementSet): void {
  $templates = $markup;
  found.clear();
}

/** More markup with templates, beside that of the start. */
export function addTemplates(markup: string): void {
  late.push(markup);
}

function findTemplate(selector: string): ElementSet {
  for (const markup of late.splice(0)) $('#templates').append($new('div').html(parseFJOR(markup)));
  return part($templates ?? $('.templateArea'), selector);
}

/**
 * A function that hands out fresh copies of ready-made markup. Each feature names its own, beside the template:
 *
 *     export const getSeeWhoTemplate$ = template('.seewho-container');
 */
export const template = (selector: string) => (): ElementSet => {
  const $template = found.get(selector) ?? findTemplate(selector);
  found.set(selector, $template);
  return $template.clone();
};

/** An element that a piece of markup must have: a wrong name is told at once, where `find` finds nothing. */
export function part($markup: ElementSet, selector: string): ElementSet {
  const $part = $markup.find(selector);
  if ($part.length === 0) throw new Error(`There is no '${selector}' in .${$markup.attr('class') ?? ''}`);
  return $part;
}
