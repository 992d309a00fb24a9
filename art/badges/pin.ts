/*
 * Stacks a badge around 0, 0: shadow, rim, pale ground, stitches, picture.
 */
import { INK, light } from '../base/colours.ts';
import { felt, stitch } from '../base/felt.ts';
import { at, ellipse, type Svg } from '../base/svg.ts';
import type { Kind } from './kinds.ts';

/** A felt pin around 40, 40, with a picture of the 64 grid on it. */
export function pin({ cloth, pale, rim, corner }: Kind, thing: Svg): Svg {
  // Moved along with the rim by `corner`, so it fits both ways of drawing a rim.
  const shadow = `<path d="${rim}" fill="${INK}" opacity="0.24" transform="translate(2 4)"/>`;
  // At 0.78 the 64 grid is about 50 wide, inside the ground's 53.
  return at(
    40,
    39,
    1,
    at(corner, corner, 1, shadow + felt(rim, cloth, { shade: 5 })) +
      felt(ellipse(0, 0, 26.5), pale, { shade: 3, rim: 0, shadeStrength: 0.14, outline: 2.4 }) +
      stitch(ellipse(0, 0, 30.3), light(cloth, 0.6), 1.5, '4 3.4') +
      at(-25, -25.5, 0.78, thing),
  );
}
