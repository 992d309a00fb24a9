import type { Colour } from '../../base/colours.ts';
import { ellipse, fill, type Svg } from '../../base/svg.ts';
import { knob } from '../garment.ts';

/** A small stone with a gleam. */
export const stud = (x: number, y: number, radius: number, colour: Colour): Svg =>
  knob(x, y, radius, colour) + fill(ellipse(x - radius * 0.3, y - radius * 0.3, radius * 0.28), '#FFFFFF');
