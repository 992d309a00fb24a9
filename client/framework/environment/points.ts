export interface Point {
  x: number;
  y: number;
}

export const pointOf = ({ clientX, clientY }: { clientX: number; clientY: number }): Point => ({
  x: clientX,
  y: clientY,
});

/** Less than `distance` px apart, across and down. */
export const isNear = (a: Point, b: Point, distance: number): boolean =>
  Math.abs(a.x - b.x) < distance && Math.abs(a.y - b.y) < distance;
