/*
 * Stacks three felt tiers and a waistband into a single sprite. The lowest tier comes first in the
 * string and the waistband last, because later SVG paints over earlier: each tier hides the upper
 * part of the one beneath it.
 */
import { type Colour, dark } from '../../base/colours.ts';
import { felt } from '../../base/felt.ts';
import { rule } from '../../base/svg.ts';
import { type Design, sprite } from '../garment.ts';
import { hemEdge } from '../tailor/hems.ts';
import { skirtPath, waistband } from '../tailor/skirt.ts';

/** Three gathered tiers, one in each colour. */
export const tiers: Design = (cut, cloth) => {
  const { main, second, thread } = cloth;
  // `y` is the hem and `gathered` the height where the gathers start, which must clear the hem
  // above: the lowest tier gathers at 52, while the middle one ends at 34 plus an 8 unit dip and
  // its scallops.
  const tier = (gathered: number, y: number, flare: number, colour: Colour) => {
    const width = cut.hip + flare;
    const gathers = [-4, -3, -2, -1, 0, 1, 2, 3, 4].map((i) => `M${(i * width) / 4.9} ${gathered}l${i * 0.8} 9`);
    return felt(skirtPath(cut, y, flare, hemEdge(width, y, 'scallop', 7, 5)), colour, {
      outline: 2.6,
      shade: 4,
      inside: rule(gathers.join(''), dark(colour, 0.35), 2),
    });
  };
  return [
    sprite(
      80,
      tier(52, 60, 25, thread) + tier(26, 34, 17, second) + tier(-28, 8, 9, main) + waistband(cut, dark(main, 0.25)),
    ),
  ];
};
