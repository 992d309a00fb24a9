import { type Colour, dark } from '../../base/colours.ts';
import { felt } from '../../base/felt.ts';
import { rule } from '../../base/svg.ts';
import type { Design } from '../garment.ts';
import { hemEdge } from '../tailor/hems.ts';
import { skirt } from '../tailor/skirt.ts';

/** Three gathered tiers, one in each colour. */
export const tiers: Design = (cut, cloth) => {
  const { main, second, thread } = cloth;
  const tier = (y: number, flare: number, colour: Colour) => {
    const width = cut.hip + flare;
    const gathers = Array.from({ length: 9 }, (_, i) => `M${8 - width + (i * width) / 4.4} ${y - 16}v9`).join('');
    return felt(`M${7 - width} ${y - 20}H${width - 7}L${width} ${y}${hemEdge(width, y, 'scallop', 7, 5)}Z`, colour, {
      outline: 2.6,
      shade: 4,
      inside: rule(gathers, dark(colour, 0.35), 2),
    });
  };
  return [
    skirt(cut, cloth, {
      flare: 24,
      band: second,
      raw: true,
      over: tier(60, 25, thread) + tier(38, 18, second) + tier(15, 9, main),
    }),
  ];
};
