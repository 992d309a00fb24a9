/**
 * Rooms are seen from a corner. Pixels count from the back corner of the floor, x to the right, y down. A floor cell is a
 * diamond 80 wide and 40 high, x runs down to the right and y down to the left. A wall cell is 40 wide and 45 high, and
 * leans: x counts from the corner, y up from the floor.
 */
export const CELL_X = 40;
export const CELL_Y = 20;
export const WALL_CELL_Y = 45;

/** Along a wall the floor falls by a cell's height every 90 pixels. One less, and its line belongs to the lowest cells. */
export const WALL_FALL = 2 * WALL_CELL_Y - 1;

/** Angles of what hangs on a wall; also the places of both wallpapers in a room. */
export const Wall = { RIGHT: 0, LEFT: 1 } as const;

export type Point = readonly [x: number, y: number];

/** The upper corner of a floor cell. */
export const floorPoint = (x: number, y: number): Point => [(x - y) * CELL_X, (x + y) * CELL_Y];

/** The floor cell below a point; off the floor the cells go on. */
export function floorCellAt(x: number, y: number): Point {
  const [across, down] = [x / (2 * CELL_X), y / (2 * CELL_Y)];
  return [Math.floor(down + across), Math.floor(down - across)];
}

/** What something covers: cells from `x`, `y` up to but not including `x2`, `y2`, and columns of pixels. */
export interface Footprint {
  readonly x: number;
  readonly y: number;
  readonly x2: number;
  readonly y2: number;
  readonly leftX: number;
  readonly rightX: number;
}
