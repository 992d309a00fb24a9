/*
 * Draws a one-cell basket as SVG text, made of strings joined in painting order, so later parts
 * cover earlier ones. The weave, needles and scarf are prepared first, then set between the
 * shadow, the wool, the basket and its rim.
 */
import { dark, light } from '../../base/colours.ts';
import { ellipse } from '../../base/svg.ts';
import type { Furnishing } from '../furnishing.ts';
import { CREAM, piece, rod, stroke, WOOD } from '../joinery/felt.ts';
import { times } from '../joinery/flat.ts';
import { stand } from '../joinery/space.ts';
import { roundShadow } from '../joinery/turnery.ts';
import { wool } from './parts.ts';

/** The needles are in use. */
export const woolBasket: Furnishing = {
  cells: [1, 1],
  draw: ({ main, second, thread }) => {
    // Five sagging bands 9 apart, their ends at -36, -27, -18, -9 and 0.
    const weave = times(5, (i) =>
      stroke(`M-30 ${-36 + i * 9}Q0 ${-20 + i * 9} 30 ${-36 + i * 9}`, dark(WOOD, 0.22), 1.5),
    );
    const needles =
      rod('M8 -46L20 -82M12 -46L-2 -84', CREAM, 2.4) +
      piece(ellipse(20, -83, 4), thread, { shade: 1 }) +
      piece(ellipse(-2, -85, 4), thread, { shade: 1 });
    const scarf = piece('M-21 -37L-7 -31L-8 -4L-21 -9Z', { main, weave: 'breton', second }, { shade: 2, outline: 1.6 });
    // The needles and balls come before the basket, whose front hides their lower parts. The rim
    // repeats the front's upper curve, and the scarf is last because it hangs over both.
    return (
      roundShadow(0.5, 0.5, 0.5) +
      stand(
        0.5,
        0.5,
        0,
        needles +
          wool(13, -50, 13, second) +
          wool(-12, -49, 15, main) +
          wool(1, -40, 12, thread) +
          piece('M-27 -38Q0 -20 27 -38L22 0Q0 14 -22 0Z', WOOD, { inside: weave }) +
          rod('M-27 -38Q0 -20 27 -38', light(WOOD, 0.2), 4) +
          scarf,
        1.15,
      )
    );
  },
};
