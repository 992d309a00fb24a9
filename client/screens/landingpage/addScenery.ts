import { $new, type ElementSet } from '../../framework/dom/ElementSet.ts';

/** Who can stand in the land; phones know the first three. */
export type Greeter = 'marel' | 'toben' | 'fox' | 'boy_in_cap' | 'girl_in_dots' | 'bird';

const SKY = ['land-cloud', 'land-cloud', 'land-cloud', 'land-kite sway', 'land-kite sway'];

/**
 * Fills the land behind a page, an element of class "land", with what the painted picture leaves out: clouds that drift,
 * kites that sway, and whoever greets the visitor. `land.css` gives each a place that suits the window.
 */
export function addScenery(land: ElementSet, greeters: Greeter[]): void {
  const scenery = $new('div', 'land-scenery').attr('aria-hidden', 'true');
  const people = greeters.map((who) => `land-person land-${who}`);
  for (const piece of [...SKY, ...people]) scenery.append($new('div', piece));
  land.prepend(scenery);
}
