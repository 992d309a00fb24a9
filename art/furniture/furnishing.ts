import type { Cloth } from '../base/cloths.ts';
import type { Svg } from '../base/svg.ts';

/** The colours in which a piece is made. */
export type Palette = Required<Omit<Cloth, 'weave'>>;

/** A design. */
export interface Furnishing {
  /** Cells along x and y, or along the wall and upwards. A tile of a wallpaper or floor is as large. */
  cells: readonly [x: number, y: number];
  /** Hangs on the wall, although most of its category stands on the floor. */
  isOnWall?: true;
  /** Places of the palettes in which it looks good, where these aren't the usual ones. */
  suits?: readonly number[];
  /**
   * Things are drawn from the upper corner of their footprint, carpets too; what hangs on a wall from the top of its
   * first column; tiles flat.
   */
  draw: (palette: Palette) => Svg;
}
