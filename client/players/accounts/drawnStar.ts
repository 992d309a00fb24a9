import { $new, type ElementSet } from '../../framework/dom/ElementSet.ts';

const drawn = new Map<string, ElementSet>();

/** A level star as an element. A wall shows the same few over and over, and copies are cheaper than markup. */
export function drawnStar(markup: string): ElementSet {
  const star = drawn.get(markup) ?? $new('div').html(markup).children();
  drawn.set(markup, star);
  return star.clone();
}
