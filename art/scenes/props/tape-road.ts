import { GOLD, INK, light, line } from '../../base/colours.ts';
import { felt } from '../../base/felt.ts';
import { rule, type Svg } from '../../base/svg.ts';

/** A bend of the road and how wide the tape looks there: narrow where it is far away. */
export type Bend = [x: number, y: number, width: number];

const between = (a: number, b: number, c: number, d: number, t: number) =>
  0.5 * (2 * b + (c - a) * t + (2 * a - 5 * b + 4 * c - d) * t * t + (3 * b - a - 3 * c + d) * t * t * t);

/** The road: a measuring tape that somebody has unrolled over the hills, from far away to near. */
export function tapeRoad(bends: Bend[]): Svg {
  const bend = (index: number) => bends[Math.max(0, Math.min(bends.length - 1, index))]!;
  const points = bends.slice(1).flatMap((_, i) =>
    Array.from({ length: 14 }, (__, step): Bend => {
      const [a, b, c, d] = [bend(i - 1), bend(i), bend(i + 1), bend(i + 2)];
      const value = (k: 0 | 1 | 2) => between(a[k], b[k], c[k], d[k], step / 14);
      return [value(0), value(1), value(2)];
    }),
  );
  points.push(bend(bends.length));

  // The tape lies flat on the ground: it is seen from the side, so it is widest where it runs away from us.
  const edges = points.map(([x, y, width], i) => {
    const [before, after] = [points[Math.max(0, i - 1)]!, points[Math.min(points.length - 1, i + 1)]!];
    const [dx, dy] = [after[0] - before[0], (after[1] - before[1]) * 2.2];
    const length = Math.hypot(dx, dy) || 1;
    return { x, y, across: ((dy / length) * width) / 2, down: ((-dx / length) * width) / 4.4, width };
  });
  const point = (x: number, y: number) => `${x.toFixed(1)} ${y.toFixed(1)}`;
  const left = edges.map((edge) => point(edge.x - edge.across, edge.y - edge.down));
  const right = edges.map((edge) => point(edge.x + edge.across, edge.y + edge.down)).reverse();
  const marks = edges
    .filter((_, i) => i % 2 === 1)
    .map(({ x, y, across, down }, i) => {
      const reach = i % 3 ? 0.45 : 0.05;
      return `M${point(x - across, y - down)}L${point(x - across * reach, y - down * reach)}`;
    });
  return felt(`M${[...left, ...right].join('L')}Z`, light(GOLD, 0.5), {
    shade: 4,
    outline: 2.6,
    outlineColour: line(GOLD),
    inside: `<g opacity=".75">${rule(marks.join(''), INK, 2)}</g>`,
  });
}
