/*
 * Draws the body as four padded rings instead of using the shared bodice, then adds zip, collar
 * and quilted sleeves. Ring sizes come from the cut, so the jacket grows with its wearer. The
 * second ring from the top takes the second colour, and small differences in width keep the sides
 * uneven.
 */
import { type Colour, line } from '../../base/colours.ts';
import { felt } from '../../base/felt.ts';
import { rule } from '../../base/svg.ts';
import { type Design, sprite } from '../garment.ts';
import { woven } from '../tailor/cloth.ts';
import { sleeves } from '../tailor/sleeves.ts';
import { zip } from './zip.ts';

/** Quilted rings full of down. */
export const puffer: Design = (cut, cloth) => {
  const { main, second, thread } = cloth;
  const [top, shoulder] = [-cut.trunk, cut.shoulder + 9];
  // The rings share the trunk plus 11. With a trunk of 109 each is 30 high, and they start at
  // -101, -71, -41 and -11; the last ends at 19.
  const height = (cut.trunk + 11) / 4;
  // Upper and lower edge sag by the same 7, so the lower edge of a ring follows the upper edge of
  // the next and covers its outline.
  const ring = (y: number, width: number, colour: Colour) => {
    const [low, out] = [y + height, width + 9];
    return felt(
      `M${-width} ${y}C${-out} ${y + 3} ${-out} ${low - 3} ${-width} ${low}Q0 ${low + 7} ${width} ${low}` +
        `C${out} ${low - 3} ${out} ${y + 3} ${width} ${y}Q0 ${y + 7} ${-width} ${y}Z`,
      colour,
      { outline: 2.8, shade: 6 },
    );
  };
  // From the hem up, so that each ring lies over the one below.
  const rings = [3, 2, 1, 0].map((i) =>
    ring(top + 8 + i * height, shoulder - [5, 1, 4, 1][i]!, i === 1 ? second : main),
  );
  const collar = `M-28 ${top - 8}H30C36 ${top} 36 ${top + 10} 31 ${top + 14}Q2 ${top + 24} -29 ${top + 14}C-34 ${top + 10} -34 ${top} -28 ${top - 8}Z`;
  // Draws one sagging seam for each height given. The sleeves pass fractions of the arm's lengths,
  // so the seams keep their proportions on longer arms.
  const quilting = (...ys: number[]) => rule(ys.map((y) => `M-40 ${y}Q0 ${y + 6} 40 ${y}`).join(''), line(main), 2.6);
  return [
    sprite(70, rings.join('') + zip(cut, 16, thread) + felt(collar, second, { shade: 4 })),
    ...sleeves(cut, woven(cloth), {
      length: 1.84,
      ease: 10,
      wrist: cut.armWidth / 2 + 6,
      rib: second,
      onUpper: quilting(cut.upperArm * 0.33, cut.upperArm * 0.72),
      onLower: quilting(cut.forearm * 0.12, cut.forearm * 0.5),
    }),
  ];
};
