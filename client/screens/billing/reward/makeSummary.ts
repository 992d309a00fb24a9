/*
 * Makes a new summary from the template at each call, with the given title; an empty one leaves
 * its line blank.
 */
import type { ElementSet } from '../../../framework/dom/ElementSet.ts';
import { part, template } from '../../../framework/pages/template.ts';

const getSummaryTemplate$ = template('.billing-summary');

/** What a free item costs: nothing. */
export function makeSummary(title: string): ElementSet {
  const $summary = getSummaryTemplate$();
  part($summary, '.billing-offer').text(title);
  return $summary;
}
