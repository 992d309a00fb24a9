import { type Colour, INK, LEAF, light } from '../../base/colours.ts';
import { cord, felt, stitch } from '../../base/felt.ts';
import type { Svg } from '../../base/svg.ts';
import { BARK } from '../materials.ts';

const CROWN = 'M0 -120C26 -96 40 -62 34 -38C26 -18 -26 -18 -34 -38C-40 -62 -26 -96 0 -120Z';

/** A felt tree, one large leaf on a stem. It stands on 0, 0 and is 120 high. */
export const tree = (colour: Colour = LEAF): Svg =>
  `<ellipse cx="3" cy="2" rx="26" ry="5" fill="${INK}" opacity=".18"/>` +
  cord('M0 0V-30', BARK, 7, 13) +
  felt(CROWN, colour, { shade: 8 }) +
  stitch('M0 -104V-30M0 -78L16 -90M0 -60L-18 -74M0 -44L18 -58', light(colour, 0.55), 2.4, '6 5');
