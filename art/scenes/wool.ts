import { cloud } from '../base/cloud.ts';
import type { Colour } from '../base/colours.ts';
import type { Svg } from '../base/svg.ts';

/** The two clouds that carry the buttons of the landing page, and one that drifts across the sky. */
export const bigWool: Svg = cloud([
  [60, 96, 54],
  [130, 76, 62],
  [215, 70, 66],
  [300, 76, 62],
  [372, 98, 52],
  [130, 110, 50],
  [215, 112, 54],
  [300, 110, 50],
]);
export const smallWool: Svg = cloud([
  [50, 66, 42],
  [110, 54, 50],
  [178, 54, 50],
  [240, 68, 42],
  [110, 78, 40],
  [178, 78, 40],
]);
export const drifting = (colour?: Colour): Svg =>
  cloud(
    [
      [33, 50, 30],
      [75, 41, 38],
      [121, 46, 32],
    ],
    { ...(colour && { colour }) },
  );
