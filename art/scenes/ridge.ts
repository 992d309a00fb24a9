/** The line of the ground: height (y, growing downwards) for each x. */
export type Ridge = (x: number) => number;

/** A soft line through the given points, which run from left to right. */
export function ridge(...points: [x: number, y: number][]): Ridge {
  const point = (index: number) => points[Math.max(0, Math.min(points.length - 1, index))]!;
  const slope = (index: number) => {
    const [before, after] = [point(index - 1), point(index + 1)];
    return (after[1] - before[1]) / (after[0] - before[0]);
  };
  return (x) => {
    const next = Math.max(
      1,
      points.findIndex(([px]) => px >= x),
    );
    const [[x0, y0], [x1, y1]] = [point(next - 1), point(next)];
    const width = x1 - x0;
    const t = Math.max(0, Math.min(1, (x - x0) / width));
    const [t2, t3] = [t * t, t * t * t];
    return (
      y0 * (2 * t3 - 3 * t2 + 1) +
      y1 * (3 * t2 - 2 * t3) +
      slope(next - 1) * width * (t3 - 2 * t2 + t) +
      slope(next) * width * (t3 - t2)
    );
  };
}

/** The same for ground that goes on without end: after `width` it begins again. */
export function endless(width: number, ...points: [x: number, y: number][]): Ridge {
  const copies = [-1, 0, 1].flatMap((turn) => points.map(([x, y]): [number, number] => [x + turn * width, y]));
  return ridge(...copies);
}

/** Points of a line from one x to another, ready to follow an "M" or "L" in a path. */
export function along(line: Ridge, from: number, to: number, step = 12): string {
  const count = Math.max(1, Math.ceil(Math.abs(to - from) / step));
  return Array.from({ length: count + 1 }, (_, i) => {
    const x = from + ((to - from) * i) / count;
    return `${+x.toFixed(1)} ${+line(x).toFixed(1)}`;
  }).join('L');
}
