import { type Colour, light, line } from '../../base/colours.ts';
import { stitch } from '../../base/felt.ts';
import { at, idOf, rule, type Svg } from '../../base/svg.ts';
import type { Measures } from '../../figure/measures.ts';
import { trunk } from '../../figure/trunk.ts';
import { type Sprite, sprite } from '../garment.ts';

export const strap = (path: string, colour: Colour, width = 6): Svg =>
  rule(path, line(colour), width + 4) + rule(path, colour, width);

/** Straps that run around the trunk: they end where the trunk turns away. */
export function around(cut: Measures, straps: Svg): Sprite {
  const seen = `<path d="${trunk(cut, { ease: 5.5, hem: 40, neck: [10, 0] })}"/>`;
  return sprite(70, `<clipPath id="${idOf(seen)}">${seen}</clipPath><g clip-path="url(#${idOf(seen)})">${straps}</g>`);
}

/** The two straps of a pack, seen from the front: over the shoulders and back under the arms. */
export function packStraps(cut: Measures, colour: Colour, width = 8): Sprite {
  const [top, shoulder] = [-cut.trunk, cut.shoulder - 13];
  const path = [-1, 1]
    .map(
      (k) =>
        `M${k * shoulder} ${top}C${k * (shoulder - 2)} ${top + 26} ${k * (shoulder - 3)} ${top + 52} ${k * (cut.waist + 16)} ${top + 66}`,
    )
    .join('');
  return around(cut, strap(path, colour, width) + (width > 6 ? stitch(path, light(colour, 0.6)) : ''));
}

/** A bag on a strap across the chest. It hangs at the far hip, where no arm hides it. */
export function slung(cut: Measures, bag: Svg, colour: Colour): Sprite {
  const top = -cut.trunk;
  const hip = cut.hip + 4;
  return sprite(70, strap(`M-14 ${top + 1}C-7 ${top + 40} 12 -40 ${hip - 2} 4`, colour) + at(hip, 22, 1, bag));
}
