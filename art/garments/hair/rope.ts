import type { Colour } from '../../base/colours.ts';
import { cord } from '../../base/felt.ts';
import type { Svg } from '../../base/svg.ts';
import { strandOf } from './locks.ts';

/** A thin twisted strand along a path. */
export const rope = (path: string, colour: Colour, width = 11): Svg =>
  cord(path, colour, width, width + 5.5) +
  `<path d="${path}" fill="none" stroke="${strandOf(colour)}" stroke-width="${width - 1}" stroke-dasharray="2.2 7"/>`;
