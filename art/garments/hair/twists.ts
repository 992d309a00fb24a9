/*
 * Composes the style from computed ropes: a dark ring behind the head, a lighter ring over the cap
 * and a fringe across the forehead.
 */
import { dark } from '../../base/colours.ts';
import { fill } from '../../base/svg.ts';
import { type Design, sprite } from '../garment.ts';
import { NAPE } from './combed.ts';
import { back } from './locks.ts';
import { rope } from './rope.ts';

/** A ring of short twists that stand away from the crown, between two angles. */
function ring(width: number, height: number, from: number, to: number, count: number, colour: string): string {
  return Array.from({ length: count }, (_, i) => {
    // Angles are in radians, and y points down, so π to 2π is the upper half. The range includes
    // both ends, which needs a count of at least 2: a single twist would divide 0 by 0.
    const angle = from + ((to - from) * i) / (count - 1);
    const [x, y] = [Math.cos(angle) * width, Math.sin(angle) * height];
    // Roots lie on a smaller ellipse than the tips. At the very top of the front ring a twist runs
    // from about (5, -181.6) to (5, -198).
    const start = `${(5 + x * 0.66).toFixed(1)} ${(-118 + y * 0.74).toFixed(1)}`;
    return rope(
      `M${start}Q${(5 + x * 0.95).toFixed(1)} ${(-124 + y * 0.95).toFixed(1)} ${(5 + x).toFixed(1)} ${(-112 + y).toFixed(1)}`,
      colour,
      13,
    );
  }).join('');
}
const CAP =
  'M-96 -84C-106 -160 -60 -206 6 -206C70 -206 114 -164 106 -94C100 -120 90 -134 70 -146H-56C-80 -130 -90 -110 -96 -84Z';
const FRINGE = [-84, -62, -38, -13, 13, 39, 64, 88];

/** Short two-strand twists. */
export const twists: Design = (_cut, { main }) => {
  // Tips drop towards the temples: x 13 ends near y -133.6, x -84 at -116.
  const fringe = FRINGE.map((x) =>
    rope(`M${x * 0.7 + 2} -172Q${x * 0.95 + 2} -160 ${x + 4} ${-134 + (x / 84) ** 2 * 18}`, main, 13),
  );
  return [
    back(NAPE, dark(main, 0.1)),
    sprite(-100, ring(121, 100, 2.8, 6.6, 19, dark(main, 0.12))),
    sprite(100, fill(CAP, main) + ring(96, 86, 3.4, 6.05, 11, main) + fringe.join('')),
  ];
};
