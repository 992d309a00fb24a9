/*
 * Lays three zigzag nets over a plain skirt 46 long, the longest first so that the shorter ones
 * leave its rim showing, and paints the stars last, on top of them all. All of this goes in as
 * `over`, which `skirt` draws after its waistband.
 */
import { type Colour, dark, light } from '../../base/colours.ts';
import { felt } from '../../base/felt.ts';
import { at } from '../../base/svg.ts';
import type { Design } from '../garment.ts';
import { MOTIFS } from '../motifs.ts';
import { hemEdge } from '../tailor/hems.ts';
import { folds, skirt } from '../tailor/skirt.ts';

/**
 * Each entry is x, y and scale, measured from the hip joint like the nets.
 */
const STARS = [
  [-24, 6, 0.5],
  [12, 16, 0.62],
  [-44, 30, 0.5],
  [42, 28, 0.5],
  [-8, 34, 0.4],
] as const;

/** Net over net, with stars caught between the layers. */
export const tutu: Design = (cut, cloth) => {
  const { main, thread } = cloth;
  // Both are half widths, mirrored to the left by their sign.
  const [waist, wide] = [cut.waist + 4, cut.hip + 34];
  // The outline goes down the right side first because `hemEdge` draws from right to left. `folds`
  // adds its flare to the hip itself, so it gets only the difference: the middle net, at hip + 32,
  // passes 32.
  const net = (length: number, width: number, colour: Colour) =>
    felt(
      `M${-waist} -40H${waist}Q${width - 8} -20 ${width} ${length}${hemEdge(width, length, 'zigzag', 9, 8)}Q${8 - width} -20 ${-waist} -40Z`,
      colour,
      { outline: 2.4, shade: 5, inside: folds(cut, length, width - cut.hip, 4, colour) },
    );
  return [
    skirt(cut, cloth, {
      length: 46,
      raw: true,
      band: thread,
      over:
        net(50, wide, dark(main, 0.12)) +
        net(38, wide - 2, main) +
        net(22, wide - 9, light(main, 0.35)) +
        STARS.map(([x, y, size]) => at(x, y, size, MOTIFS.star(thread))).join(''),
    }),
  ];
};
