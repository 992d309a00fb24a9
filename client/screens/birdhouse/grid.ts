import { LayoutTarget } from '../../framework/environment/LayoutTarget.ts';

interface Grid {
  x: readonly number[];
  y: readonly number[];
}

/** Where the holes are in the house, from its upper left corner, as `art/birdhouse/house.ts` has drawn them. */
const PHONE: Grid = { x: [20, 114, 207], y: [69, 157, 247] };
const LARGE: Grid = { x: [43, 222, 399], y: [147, 314, 486] };

/** The places of the nine cells: one column after the other, each from the top. */
export function cellPlaces(): [left: number, top: number][] {
  const { x, y } = LayoutTarget.w320.isActive() ? PHONE : LARGE;
  return x.flatMap((left) => y.map((top): [number, number] => [left, top]));
}
