/*
 * Draws an office chair on four small feet, with the column and back placed before the seat, which
 * covers where they meet it.
 */
import { SOFT } from '../../base/colours.ts';
import { at, ellipse } from '../../base/svg.ts';
import type { Furnishing } from '../furnishing.ts';
import { cut } from '../joinery/boards.ts';
import { piece, rod, seam } from '../joinery/felt.ts';
import { each, STAR } from '../joinery/flat.ts';
import { pin, spot } from '../joinery/space.ts';
import { drum, roundShadow } from '../joinery/turnery.ts';

/** Three turns are allowed. */
export const swivelChair: Furnishing = {
  cells: [1, 1],
  draw: ({ main, second, thread }) => {
    const [x, y] = spot(0.5, 0.5);
    // Offsets from the middle of the footprint in picture units, shared by the struts and the feet
    // so that both move together.
    const feet: [x: number, y: number][] = [
      [-26, 0],
      [26, -2],
      [-10, 11],
      [16, 10],
    ];
    // A strut ends at the top of its foot: the foot's centre is 1 above the offset point and its
    // radius is 4, which gives the strut's - 5. The feet are drawn later, over the strut ends.
    return (
      roundShadow(0.52, 0.5, 0.5) +
      rod(
        each(feet, ([dx, dy]) => `M${x} ${y - 8}L${x + dx} ${y + dy - 5}`),
        SOFT,
        4,
      ) +
      each(feet, ([dx, dy]) => piece(ellipse(x + dx, y + dy - 1, 4), '#3A3358', { shade: 1, outline: 1.4 })) +
      rod(`M${x} ${y - 8}V${y - 40}`, SOFT, 5) +
      rod(`M${pin(0.5, 0.2, 1)}L${pin(0.5, 0.08, 1.9)}`, SOFT, 5) +
      cut(0.1, 0.2, 1.5, 'M4 0Q-4 -22 4 -44Q16 -52 28 -44Q36 -22 28 0Q16 6 4 0Z', 0.16, main, {
        art:
          seam('M7 -4Q1 -22 7 -40Q16 -46 25 -40Q31 -22 25 -4Q16 1 7 -4Z', thread) +
          at(16, -22, 0.7, piece(STAR, second, { shade: 2 })),
      }) +
      drum(0.5, 0.55, 0.52, 0.92, 1.14, main, { thread })
    );
  },
};
