/*
 * Draws the skirt without the shared tailor: a strip in the second colour at the hem, the round
 * body over it, then the waistband.
 */
import { dark } from '../../base/colours.ts';
import { cord, felt } from '../../base/felt.ts';
import { rule } from '../../base/svg.ts';
import { type Design, sprite } from '../garment.ts';

/** Gathered again at the hem, so that it stands round like a bubble. */
export const bubble: Design = (cut, cloth) => {
  const { main, second } = cloth;
  // Half widths: a hip of 40 gives a `wide` of 67, and the hem draws in to 53.
  const [waist, wide] = [cut.waist + 5, cut.hip + 27];
  const path =
    `M${waist} -42C${wide + 6} -34 ${wide + 10} 32 ${wide - 14} 52Q0 64 ${14 - wide} 52` +
    `C${-wide - 10} 32 ${-wide - 6} -34 ${-waist} -42Z`;
  // `i - 4` runs from -4 to 4, so the gathers lie evenly about the middle and lean inward.
  const gathers = Array.from({ length: 9 }, (_, i) => `M${((i - 4) * wide) / 5.2} 54l${(4 - i) * 0.8} -15`).join('');
  return [
    sprite(
      80,
      felt(`M${14 - wide} 44Q0 54 ${wide - 14} 44V58Q0 68 ${14 - wide} 58Z`, second, { outline: 2.8, shade: 3 }) +
        felt(path, cloth, {
          shade: 10,
          inside: rule(`${gathers}M-14 -36q-8 10 -12 22M12 -36q8 10 13 22M0 -36v18`, dark(main, 0.36), 2.4),
        }) +
        cord(`M${-waist} -40H${waist}`, second, 10, 14),
    ),
  ];
};
