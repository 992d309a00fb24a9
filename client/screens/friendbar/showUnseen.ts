import type { ElementSet } from '../../framework/dom/ElementSet.ts';
import { wiggleElement } from '../../framework/util/UiUtil.ts';

const HIGHEST = 99;

/** Shows how many messages nobody has seen, and draws the eye to it: when the number is new, always or never. */
export function showUnseen($counter: ElementSet, count: number, wiggles: 'ifNew' | 'always' | 'never' = 'ifNew'): void {
  const shown = String(Math.min(count, HIGHEST));
  const isNew = $counter.text() !== shown || $counter.hasClass('hidden');
  $counter.text(shown).toggleClass('hidden', count === 0);
  if (count > 0 && (wiggles === 'always' || (isNew && wiggles === 'ifNew'))) wiggleElement($counter);
}
