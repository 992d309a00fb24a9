import type { Colour } from '../base/colours.ts';
import type { Svg } from '../base/svg.ts';

/**
 * A running stitch `inset` from the edge of whatever box it is laid on: the picture is as large as the box, so the
 * stitches keep their length. Tall boxes have rounder corners.
 */
export const threadRound = (colour: Colour, strength = 1, inset = 6.5): Svg =>
  '<style>rect{rx:13px}@media(min-height:54px){rect{rx:16px}}@media(min-height:66px){rect{rx:20px}}</style>' +
  `<rect x="${inset}" y="${inset}" style="width:calc(100% - ${2 * inset}px);height:calc(100% - ${2 * inset}px)" fill="none" stroke="${colour}" stroke-opacity="${strength}" stroke-width="1.6" stroke-dasharray="6 5" stroke-linecap="round"/>`;
