import { type Colour, line } from '../../base/colours.ts';
import { rule, type Svg } from '../../base/svg.ts';
import { strandOf } from './locks.ts';

/** A thin twisted strand along a path. */
export const rope = (path: string, colour: Colour, width = 11): Svg =>
  rule(path, line(colour), width + 5.5) +
  rule(path, colour, width) +
  `<path d="${path}" fill="none" stroke="${strandOf(colour)}" stroke-width="${width - 1}" stroke-dasharray="2.2 7"/>`;
