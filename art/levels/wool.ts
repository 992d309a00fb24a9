import { cloud, type Tuft } from '../base/cloud.ts';
import type { Svg } from '../base/svg.ts';

const LILAC = '#E9DCEB';

/** The wool on which star and baskets stand. The picture joins itself at left and right and ends in its lower edge. */
export function wool(width: number, height: number): Svg {
  const row = (count: number, y: number, radius: number, sway: number) =>
    Array.from({ length: count + 2 }, (_, i): Tuft => {
      const [n, step] = [(i + count - 1) % count, width / count]; // the last and the first tuft stand on both sides of the seam
      return [(i - 1) * step, y + (n % 2) * sway, radius + (n % 3) * 5];
    });
  return cloud([...row(8, 96, 74, 18), ...row(6, height - 40, 92, 0)], { colour: LILAC, shadow: false });
}
