import { type Colour, light, line } from '../../base/colours.ts';
import { cord, stitch } from '../../base/felt.ts';
import { at, idOf, rule, type Svg } from '../../base/svg.ts';
import type { Measures } from '../../figure/measures.ts';
import { trunk } from '../../figure/trunk.ts';
import { type Sprite, sprite } from '../garment.ts';

export const strap = (path: string, colour: Colour, width = 6): Svg => cord(path, colour, width, width + 4);

/** A strap that runs on behind the trunk: it ends in a line where the trunk turns away. */
function around(cut: Measures, path: string, colour: Colour, width: number): Svg {
  const within = (ease: number, art: Svg) => {
    const seen = `<path d="${trunk(cut, { ease, hem: 40, neck: [10, 0] })}"/>`;
    return `<clipPath id="${idOf(seen)}">${seen}</clipPath><g clip-path="url(#${idOf(seen)})">${art}</g>`;
  };
  const seam = width > 6 ? stitch(path, light(colour, 0.6)) : '';
  return within(6, rule(path, line(colour), width + 4)) + within(3.5, rule(path, colour, width) + seam);
}

/** The two straps of a pack, seen from the front: over the shoulders and back under the arms. */
export function packStraps(cut: Measures, colour: Colour, width = 8): Sprite {
  const [top, shoulder, side] = [-cut.trunk, cut.shoulder - 13, cut.waist + 16];
  const half = (k: 1 | -1) =>
    `M${k * shoulder} ${top}C${k * (shoulder - 2)} ${top + 26} ${k * (shoulder - 3)} ${top + 52} ${k * side} ${top + 66}`;
  return sprite(70, around(cut, half(-1) + half(1), colour, width));
}

/** A strap across the chest, from the near or the far shoulder to the other side of the waist. */
export function baldric(cut: Measures, from: 'near' | 'far', colour: Colour): Svg {
  const [top, side] = [-cut.trunk - 6, cut.waist + 16];
  const path = from === 'far' ? `M${cut.shoulder - 5} ${top}L${-side} -24` : `M-19 ${top}L${side} -30`;
  return around(cut, path, colour, 8);
}

/** A bag on a strap across the chest. It hangs at the far hip, where no arm hides it. */
export function slung(cut: Measures, bag: Svg, colour: Colour): Sprite {
  const top = -cut.trunk;
  const hip = cut.hip + 4;
  return sprite(70, strap(`M-14 ${top + 1}C-7 ${top + 40} 12 -40 ${hip - 2} 4`, colour) + at(hip, 22, 1, bag));
}
