/*
 * Draws a wound scarf back to front: the far end, the near end with its fringe, the red loop that
 * covers the tops of both, and a dark ellipse for the opening. The loop must therefore come after
 * the ends.
 */
import { dark, GOLD } from '../base/colours.ts';
import { ellipse, rule } from '../base/svg.ts';
import { CREAM, piece, RED, seam, strap } from './felts.ts';

const FRINGE = 'M15 54V59M21 55V60M27 55V60';

export const scarves =
  strap('M41 49L43 53M47 47L49 51M52 45L55 49', CREAM, dark(RED, 0.5), 2.6, 1.6) +
  piece('M30 30L39 49L54 44L46 24Z', dark(RED, 0.12), { inside: rule('M30 44L60 33', GOLD, 5) }) +
  strap(FRINGE, CREAM, dark(RED, 0.5), 2.6, 1.6) +
  piece('M14 26L12 54H30L32 28Z', RED, { inside: rule('M8 38H36M8 47H36', GOLD, 4) }) +
  piece(ellipse(32, 20, 27, 15), RED) +
  piece(ellipse(32, 14.5, 15, 6), dark(RED, 0.45), { shade: 0 }) +
  seam('M11 23C18 32 46 32 53 23');
