/*
 * Assembles a hollow duck from layered felt shapes: tail, dark opening, washing, then the front of
 * the body with wing, neck, head and scarf. The weave and the washing are prepared first and
 * slotted into that stack.
 */
import { dark, INK, light } from '../../base/colours.ts';
import { ellipse, fill } from '../../base/svg.ts';
import type { Furnishing } from '../furnishing.ts';
import { shadow } from '../joinery/boxes.ts';
import { piece, seam, stroke } from '../joinery/felt.ts';
import { times } from '../joinery/flat.ts';
import { stand } from '../joinery/space.ts';

/** A wicker duck that swallows the washing. */
export const duckBasket: Furnishing = {
  cells: [2, 1],
  draw: ({ main, second, thread }) => {
    const straw = '#F2C14A';
    // Five sagging rows, 9 apart: the ends start at -34 and reach 2 in the last row. They run from
    // -60 to 60, wider than the body they are handed to as its inside.
    const weave = times(5, (i) =>
      stroke(`M-60 ${-34 + i * 9}Q2 ${-16 + i * 9} 60 ${-34 + i * 9}`, dark(straw, 0.2), 1.5),
    );
    // Three overlapping cloths, the last one on top. Their lower edges lie within the dark
    // opening.
    const washing =
      piece('M-18 -40C-16 -58 4 -62 10 -46Z', { main, weave: 'breton', second: thread }, { shade: 3 }) +
      piece('M4 -38C6 -56 30 -58 34 -38Z', second, { shade: 3 }) +
      piece('M22 -44L32 -66L42 -62L36 -40Z', thread, { shade: 2, outline: 1.6 });
    // The dark ellipse reaches down to -28, while the front edge of the body sags to -29 in the
    // middle. The body thus just covers the near rim of the opening, so move the two together.
    return (
      shadow(0, 0, 2, 1) +
      stand(
        1,
        0.44,
        0,
        piece('M38 -40C48 -44 54 -52 58 -60C62 -46 58 -30 46 -24Z', straw, { shade: 3 }) +
          piece(ellipse(2, -40, 45, 12), dark(straw, 0.5), { shade: 0 }) +
          washing +
          piece('M-43 -40C-52 -8 -30 5 2 5C34 5 54 -8 47 -40Q2 -18 -43 -40Z', straw, { shade: 6, inside: weave }) +
          piece('M-4 -20C10 -26 30 -24 38 -18C34 -4 8 2 -4 -20Z', light(straw, 0.25), { shade: 3 }) +
          seam('M3 -17C12 -20 24 -20 31 -16', main) +
          piece('M-50 -24C-56 -46 -52 -62 -33 -62C-14 -62 -14 -44 -10 -26Q-30 -14 -50 -24Z', straw, { shade: 4 }) +
          piece(ellipse(-34, -64, 21), straw, { shade: 4 }) +
          piece('M-50 -64L-66 -57Q-58 -50 -47 -53Z', '#E8833A', { shade: 2 }) +
          fill(ellipse(-41, -67, 3, 3.6), INK) +
          fill(ellipse(-42, -68.4, 1.1), '#FFFFFF') +
          stroke('M-32 -57l3 -5M-27 -56l3 -5', '#E0484F', 1.8) +
          piece('M-54 -47Q-34 -37 -14 -46L-12 -38Q-34 -28 -54 -38Z', main, { shade: 1, outline: 1.7 }),
      )
    );
  },
};
