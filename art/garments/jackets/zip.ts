/*
 * Draws a solid line, a dashed line of teeth on it and a knob as the slider. It starts 14 below
 * the neck, so a trunk of 120 puts its upper end at -106.
 */
import { type Colour, line } from '../../base/colours.ts';
import { stitch } from '../../base/felt.ts';
import { rule, type Svg } from '../../base/svg.ts';
import type { Measures } from '../../figure/measures.ts';
import { knob } from '../garment.ts';

/** A zip from the neck down to `hem`. */
export function zip(cut: Measures, hem: number, colour: Colour): Svg {
  const top = 14 - cut.trunk;
  return (
    rule(`M3 ${top}V${hem}`, line(colour), 5) +
    stitch(`M3 ${top}V${hem}`, colour, 3, '2 4') +
    knob(3, top + 12, 3.4, colour)
  );
}
