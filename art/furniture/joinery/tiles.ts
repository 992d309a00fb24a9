import { type Colour, light } from '../../base/colours.ts';
import { at, type Svg } from '../../base/svg.ts';

// Tiles of wallpapers and floors. What leaves them on one side comes in again on the other.

/** In cells. */
export const WALL_HEIGHT = 8;
/** In px: where a tile as high as the wall meets the floor. */
export const FOOT = WALL_HEIGHT * 45;

/** A cloth colour that is quiet enough for a whole wall. */
export const calm = (colour: Colour, share = 0.6): Colour => light(colour, share);

/** Art that may leave its tile; a height of 0 repeats it to the sides only. */
export function loop(width: number, height: number, art: Svg, dx = 0, dy = 0): Svg {
  const rows = height ? [-height, 0, height] : [0];
  return [-width, 0, width].map((x) => rows.map((y) => at(x + dx, y + dy, 1, art)).join('')).join('');
}

const STEP = 8;

/** Hills from y down to `foot`, and the line of their upper edge, which meets itself on both sides of the tile. */
export function hills(
  width: number,
  y: number,
  foot: number,
  rise: number,
  waves: number,
  shift = 0,
): [ground: string, edge: string] {
  const points = Array.from({ length: width / STEP + 1 }, (_, i) => {
    const angle = ((i * STEP) / width) * waves * 2 * Math.PI + shift;
    return `${i * STEP} ${(y - rise * Math.sin(angle)).toFixed(1)}`;
  });
  const edge = `M${points.join('L')}`;
  return [`${edge}V${foot}H0Z`, edge];
}
