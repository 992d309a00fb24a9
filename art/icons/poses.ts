/*
 * Draws a figure from one strapped path for trunk, arms and legs, then a gold head above it.
 */
import { GOLD, TEAL, line } from '../base/colours.ts';
import { ellipse } from '../base/svg.ts';
import { piece, strap } from './felts.ts';

export const poses =
  strap('M32 28V40M32 30L16 22M32 30L46 38L56 26M32 40L22 58M32 40L44 58', TEAL, line(TEAL), 6, 2.5) +
  piece(ellipse(32, 14, 10), GOLD, { shade: 3 });
