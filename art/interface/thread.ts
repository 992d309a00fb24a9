import type { Colour } from '../base/colours.ts';
import type { Svg } from '../base/svg.ts';

/** How far the stitch lies from the edge, and how round its corners are, in boxes of this height and more. */
type Seam = [height: number, inset: number, round: number];

export const BUTTON_SEAMS: Seam[] = [
  [0, 6.5, 12],
  [54, 6.5, 15],
  [66, 6.5, 20],
];
export const PATCH_SEAMS: Seam[] = [
  [0, 5.5, 10],
  [60, 7.5, 12],
  [120, 9.5, 16],
];

/** A running stitch for patches of every size: the picture is as large as its box, so that the stitches keep their length. */
export function thread(colour: Colour, strength: number, seams: Seam[]): Svg {
  const rules = seams.map(
    ([height, inset, round]) =>
      `@media(min-height:${height}px){rect{x:${inset}px;y:${inset}px;rx:${round}px;width:calc(100% - ${2 * inset}px);height:calc(100% - ${2 * inset}px)}}`,
  );
  return (
    `<style>${rules.join('')}</style>` +
    `<rect fill="none" stroke="${colour}" stroke-opacity="${strength}" stroke-width="1.6" stroke-dasharray="6 5" stroke-linecap="round"/>`
  );
}
