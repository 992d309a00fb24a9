/*
 * Draws a duck and three bubbles first, then the tub, whose front hides what hangs below its rim
 * at y 34. Each bubble is a piece of its own, so that each gets its own outline.
 */
import { GOLD, INK } from '../../base/colours.ts';
import { stitch } from '../../base/felt.ts';
import { ellipse, fill } from '../../base/svg.ts';
import { piece } from '../felts.ts';

const [FOAM, ENAMEL, WATER] = ['#E4F2F4', '#DDEFF0', '#9CD3D6'];

export const bathroom =
  piece('M30 22C30 12 44 10 46 20L53 22L47 27C50 36 40 38 32 36C24 36 20 32 20 26C24 28 28 28 30 22Z', GOLD, {
    shade: 4,
  }) +
  fill(ellipse(40, 19, 2.4), INK) +
  [ellipse(12, 28, 6), ellipse(21, 32, 5), ellipse(53, 31, 5)]
    .map((bubble) => piece(bubble, FOAM, { shade: 1, outline: 2.2 }))
    .join('') +
  piece('M3 34H61Q62 58 46 58H18Q2 58 3 34Z', ENAMEL, { shade: 6 }) +
  stitch('M10 42H54', WATER, 2.4);
