import { AvatarItemCategory } from './codes/items.ts';

const { SHOES, PANTS, TOPS } = AvatarItemCategory;

/** What is painted before what: trousers hang over shoes, and tops over trousers. */
const BEFORE: Partial<Record<number, number>> = { [SHOES]: PANTS, [PANTS]: TOPS };

/** The clothes of a newcomer, given as they were picked, in the order in which they are painted. */
export function inPaintOrder<Item>(worn: readonly Item[], categoryOf: (item: Item) => number): Item[] {
  const layers: Item[] = [];
  for (const item of worn) {
    const above = layers.findIndex((other) => categoryOf(other) === BEFORE[categoryOf(item)]);
    layers.splice(above < 0 ? layers.length : above, 0, item);
  }
  return layers;
}
