import type { Footprint } from './grid.ts';

/** Who of two is painted later: one of them, null where neither covers the other, 0 where both take the same cells. */
export function getFrontItem<Thing extends Footprint>(a: Thing, b: Thing): Thing | null | 0 {
  if (a.leftX > b.rightX || a.rightX < b.leftX) return null;
  if (a.x >= b.x2 || a.y >= b.y2) return a;
  if (a.x2 <= b.x || a.y2 <= b.y) return b;
  return 0;
}

interface Ordered extends Footprint {
  getUniqueId(): number;
  isPetItem?(): boolean;
}

/** Sorted in place, so that equal rooms are painted and written alike. A Fenby may have the number of a thing. */
export const sortByUniqueId = <Thing extends Ordered>(things: Thing[]): Thing[] =>
  things.sort((a, b) => a.getUniqueId() - b.getUniqueId() || Number(a.isPetItem?.()) - Number(b.isPetItem?.()));

/**
 * From the back of the room to its front. Where two take the same cells either may come first; where nothing covers
 * anything, the higher id does.
 */
export function sortIntoDrawOrder<Thing extends Ordered>(things: readonly Thing[]): Thing[] {
  const sorted = sortByUniqueId([...things]);
  const inFrontOf = sorted.map((): number[] => []);
  const waitsFor = sorted.map(() => 0);
  for (const [i, a] of sorted.entries()) {
    for (let j = i + 1; j < sorted.length; j++) {
      const front = getFrontItem(a, sorted[j]!);
      if (!front) continue;
      const [back, before] = front === a ? [j, i] : [i, j];
      inFrontOf[back]!.push(before);
      waitsFor[before]!++;
    }
  }
  const ready = [...sorted.keys()].filter((i) => waitsFor[i] === 0);
  const order: Thing[] = [];
  for (let next = ready.pop(); next !== undefined; next = ready.pop()) {
    order.push(sorted[next]!);
    for (const i of inFrontOf[next]!) {
      if (--waitsFor[i]! === 0) ready.push(i);
    }
  }
  return order;
}
