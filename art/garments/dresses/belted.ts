import type { Colour } from '../../base/colours.ts';
import type { Svg } from '../../base/svg.ts';
import type { Measures } from '../../figure/measures.ts';
import type { BodiceLook } from '../tailor/bodice.ts';
import { waistband } from '../tailor/skirt.ts';

/** A bodice that ends at the waist, where a belt covers the seam to the skirt; `over` lies on the belt. */
export const belted = (cut: Measures, belt: Colour, over: Svg = ''): BodiceLook => ({
  hem: -32,
  raw: true,
  over: waistband(cut, belt, 8) + over,
});
