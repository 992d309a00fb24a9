import { mirrored, type Svg } from '../../base/svg.ts';
import { PALETTES } from '../../garments/palettes.ts';
import { type Category, WALL } from '../category.ts';
import type { Furnishing } from '../furnishing.ts';
import { FURNITURE } from '../furniture.ts';
import { type DesignName, furnitureId, ORDER } from './order.ts';

/** One piece of furniture in one palette. */
export interface Thing {
  name: DesignName;
  palette: number;
  /** Faces down to the right, with its long side along y, where all others face down to the left. */
  isTurned?: true;
}

/** The palettes in which most designs are sold, so that there is always a set that goes together. */
const USUAL = [0, 1, 2, 3, 4, 5, 7, 8, 10, 12];

/** What starter rooms are made of: they know these by their ids. */
const FIXED: ReadonlyMap<number, Thing> = new Map<number, Thing>([
  [28, { name: 'planks', palette: 7 }],
  [46, { name: 'sprigs', palette: 8 }],
  [53, { name: 'buttonClock', palette: 1 }],
  [58, { name: 'curtainWindow', palette: 0 }],
  [65, { name: 'heartChair', palette: 1 }],
  [351, { name: 'pottedPlant', palette: 7 }],
  // Only so do their backs stand against the wall.
  [352, { name: 'sofa', palette: 2, isTurned: true }],
  [353, { name: 'drawers', palette: 10, isTurned: true }],
]);

const designs = new Map<string, { design: Furnishing; category: Category }>(
  Object.values<Category>(FURNITURE).flatMap((category) =>
    Object.entries(category.designs).map(([name, design]) => [name, { design, category }] as const),
  ),
);

export function designOf(name: DesignName): { design: Furnishing; category: Category; flags: number } {
  const known = designs.get(name);
  if (!known) throw new Error(`There is no design ${name}`);
  return { ...known, flags: known.category.flags | (known.design.isOnWall ? WALL : 0) };
}

/** Everything that can stand in a room, by its id. */
export const THINGS: ReadonlyMap<number, Thing> = new Map([
  ...FIXED,
  ...ORDER.flatMap((name) =>
    (designOf(name).design.suits ?? USUAL).map((palette): [number, Thing] => [
      furnitureId(name, palette),
      { name, palette },
    ]),
  ),
]);

/** The drawing of a thing; 0, 0 is the upper corner of its footprint, or of its first column on the wall. */
export function drawingOf({ name, palette, isTurned }: Thing): Svg {
  const art = designOf(name).design.draw(PALETTES[palette]!);
  return isTurned ? mirrored(art) : art;
}
