import { at, type Svg } from '../../base/svg.ts';

/**
 * Cells of a room: x runs down to the right, y down to the left, z upwards. On the screen a floor cell is 80 x 40 px and
 * a wall cell 40 x 45, so flat art that is laid into the room is drawn with 40 px a cell, and 45 px for its height.
 */
export type Point = [x: number, y: number];

const SMOOTHNESS = 9;

const tenth = (value: number): number => Number(value.toFixed(1));

/** Where a point of the room lies in a picture; 0, 0 is the upper corner of the footprint. */
export const spot = (x: number, y: number, z = 0): Point => [tenth((x - y) * 40), tenth((x + y) * 20 - z * 45)];

/** The same for a path. */
export const pin = (x: number, y: number, z = 0): string => spot(x, y, z).join(' ');

/** An open line through points of the picture. */
export const track = (points: readonly Point[]): string => `M${points.map(([x, y]) => `${x} ${y}`).join('L')}`;

export const closed = (points: readonly Point[]): string => `${track(points)}Z`;

/** A closed line with rounded corners, so that furniture looks sewn and not constructed. */
export function soft(points: readonly Point[], radius = 7): string {
  const towards = (from: Point, to: Point): string => {
    const length = Math.hypot(to[0] - from[0], to[1] - from[1]) || 1;
    const share = Math.min(radius, length / 2) / length;
    return `${tenth(from[0] + (to[0] - from[0]) * share)} ${tenth(from[1] + (to[1] - from[1]) * share)}`;
  };
  const corners = points.map((corner, i) => {
    const [before, after] = [points.at(i - 1)!, points[(i + 1) % points.length]!];
    return `${towards(corner, before)}Q${corner[0]} ${corner[1]} ${towards(corner, after)}`;
  });
  return `M${corners.join('L')}Z`;
}

/** The closed line around a lying rectangle with round corners of `radius` px, as points. */
export function ring(x: number, y: number, width: number, depth: number, z: number, radius: number): Point[] {
  const corners = [spot(x, y, z), spot(x + width, y, z), spot(x + width, y + depth, z), spot(x, y + depth, z)];
  const towards = (from: Point, to: Point): Point => {
    const share = Math.min(radius / Math.hypot(to[0] - from[0], to[1] - from[1]), 0.5);
    return [from[0] + (to[0] - from[0]) * share, from[1] + (to[1] - from[1]) * share];
  };
  return corners.flatMap((corner, i) => {
    const [start, end] = [towards(corner, corners.at(i - 1)!), towards(corner, corners[(i + 1) % 4]!)];
    return Array.from({ length: SMOOTHNESS }, (_, step): Point => {
      const t = step / (SMOOTHNESS - 1);
      const along = (axis: 0 | 1) =>
        tenth(start[axis] * (1 - t) ** 2 + 2 * corner[axis] * t * (1 - t) + end[axis] * t * t);
      return [along(0), along(1)];
    });
  });
}

/** The corners of a thread that is drawn tight around points. */
export function hull(points: readonly Point[]): Point[] {
  const turn = (o: Point, a: Point, b: Point) => (a[0] - o[0]) * (b[1] - o[1]) - (a[1] - o[1]) * (b[0] - o[0]);
  const half = (along: readonly Point[]) => {
    const corners: Point[] = [];
    for (const point of along) {
      while (corners.length > 1 && turn(corners.at(-2)!, corners.at(-1)!, point) <= 0) corners.pop();
      corners.push(point);
    }
    return corners.slice(0, -1);
  };
  const sorted = points.toSorted((a, b) => a[0] - b[0] || a[1] - b[1]);
  return [...half(sorted), ...half(sorted.toReversed())];
}

export type Laid = (x: number, y: number, z: number, art: Svg) => Svg;

/** How flat art is turned to lie in the planes of a room. */
export const FRONT = '1 .5 0 1';
export const SIDE = '1 -.5 0 1';
export const TOP = '1 .5 -1 .5';

const plane =
  (matrix: string): Laid =>
  (x, y, z, art) =>
    `<g transform="matrix(${matrix} ${spot(x, y, z).join(' ')})">${art}</g>`;

/** Upright flat art that faces down to the left, like the right wall of the room. */
export const front = plane(FRONT);
/** Upright flat art that faces down to the right and runs away from us. */
export const side = plane(SIDE);
/** Lying flat art. */
export const top = plane(TOP);

/** Upright art with its foot at 0, 0, put on a point of the room. */
export const stand = (x: number, y: number, z: number, art: Svg, size = 1, turn = 0): Svg =>
  at(...spot(x, y, z), size, art, turn);
