import type { Colour } from '../../base/colours.ts';
import { stitch } from '../../base/felt.ts';
import type { TrouserLook } from '../tailor/trousers.ts';

/** A line down the outside of a leg, `inset` inside its edge. */
export const outside = (inset: number, top: number, bottom: number, length: number): string =>
  `M${inset - top} -26V0L${inset - bottom} ${length}`;

/** A stitched outer seam. */
export const sideSeam =
  (thread: Colour): NonNullable<TrouserLook['side']> =>
  (top, bottom, length) =>
    stitch(outside(6, top, bottom, length), thread, 2, '5 4');
