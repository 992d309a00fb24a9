/*
 * Draws a wall window in the shape of a four-holed button and returns it as one string of SVG. The
 * parts are joined with +, and SVG paints in document order, so the rim comes first, then the
 * lighter face, the glazed holes and last the crossed thread.
 */
import { light, line } from '../../base/colours.ts';
import { ellipse, fill } from '../../base/svg.ts';
import type { Furnishing } from '../furnishing.ts';
import { piece, seam, stroke } from '../joinery/felt.ts';
import { dot } from '../joinery/flat.ts';
import { glass, hang, raised } from '../joinery/wall.ts';
import { SKY } from './parts.ts';

/** A button big enough to look through. */
export const buttonWindow: Furnishing = {
  cells: [3, 3],
  draw: ({ main, thread }) => {
    // The hill is measured from the hole's centre and so moves with it: at (40, 53) it spans x 24
    // to 56 and reaches y 69, one unit past the radius of 15.
    const hole = (x: number, y: number) =>
      glass(
        ellipse(x, y, 15),
        SKY,
        fill(`M${x - 16} ${y + 16}V${y + 5}Q${x} ${y - 5} ${x + 16} ${y + 4}V${y + 16}Z`, '#8DB56E') +
          dot(x + 4, y - 6, 3, '#FFF7E8'),
      );
    // The cross meets at (57, 70), the centre of the face. Its path is stroked 7 wide and then 4
    // wide, which leaves an outline of 1.5 on either side.
    return hang(
      raised(ellipse(63, 64, 54), 6, main, { shade: 7 }) +
        piece(ellipse(57, 70, 41), light(main, 0.14), { shade: 4, outline: 1.6 }) +
        seam(ellipse(57, 70, 47.5), light(main, 0.75)) +
        hole(40, 53) +
        hole(74, 53) +
        hole(40, 87) +
        hole(74, 87) +
        stroke('M49 62L65 78M65 62L49 78', line(thread), 7) +
        stroke('M49 62L65 78M65 62L49 78', thread, 4),
    );
  },
};
