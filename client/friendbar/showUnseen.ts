import type { ElementSet } from '../framework/dom/ElementSet.ts';
import { wiggleElement } from '../framework/util/UiUtil.ts';

const HIGHEST = 99;

/** Shows how many messages nobody has seen; a new number draws the eye. */
export function showUnseen($counter: ElementSet, count: number, wiggles = true): void {
  const shown = String(Math.min(count, HIGHEST));
  const isNew = $counter.text() !== shown || $counter.hasClass('hidden');
  $counter.text(shown).toggleClass('hidden', count === 0);
  if (isNew && count > 0 && wiggles) wiggleElement($counter);
}
