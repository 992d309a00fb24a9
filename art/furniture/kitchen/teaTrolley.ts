/*
 * Draws a two-tier trolley with a cake below and a teapot and two cups on top. Wheels, posts, pot
 * and cake are each drawn around their own foot and then stood at a place given in cells. The
 * joined order does the work of depth: back posts, lower shelf, cake, upper shelf, front posts,
 * then the tea things.
 */
import { light, line } from '../../base/colours.ts';
import { ellipse } from '../../base/svg.ts';
import type { Furnishing } from '../furnishing.ts';
import { plank, shadow } from '../joinery/boxes.ts';
import { piece, rod, stroke, WOOD } from '../joinery/felt.ts';
import { spot, stand } from '../joinery/space.ts';
import { cup } from './parts.ts';

/** The teapot wears a knitted jacket. */
export const teaTrolley: Furnishing = {
  cells: [2, 1],
  draw: ({ main, second, thread }) => {
    const wheel = (x: number, y: number) =>
      stand(
        x,
        y,
        0,
        piece(ellipse(0, -7, 8), main, { shade: 2 }) + piece(ellipse(0, -7, 2.6), thread, { shade: 0, outline: 1.4 }),
      );
    // Reaches 104 units, about 2.31 in height at 45 to one, so it stands a little above the upper
    // shelf's top at 2.16. The front pair is painted after that shelf and so shows its tips.
    const post = (x: number, y: number) => stand(x, y, 0, rod('M0 -12V-104', second, 4));
    // Handle and spout come first, leaving the body to cover where they join.
    const pot =
      stroke('M16 -17q13 -1 10 8q-3 6 -11 5', line(main), 3) +
      rod('M-16 -9L-26 -20', main, 4) +
      piece(
        'M-16 0C-24 -10 -18 -28 0 -28C18 -28 24 -10 16 0Q0 6 -16 0Z',
        { main, weave: 'breton', second: light(main, 0.5) },
        { shade: 4 },
      ) +
      piece(ellipse(0, -31, 6), thread, { shade: 2 });
    const cake =
      piece('M-20 0V-15Q0 -8 20 -15V0Q0 9 -20 0Z', '#F3D3E0', { shade: 2 }) +
      piece(ellipse(0, -15, 20, 9), '#FFFFFF', { shade: 2, outlineColour: line('#F3D3E0') }) +
      piece(ellipse(0, -20, 5), '#D9482F', { shade: 1 }) +
      stroke('M-19 -6Q0 3 19 -6', '#D9482F', 2.4);
    // spot gives an x and y pair, which is spread into the first two arguments of cup; the cups
    // are therefore placed in page units and do not need stand.
    return (
      shadow(0, 0, 2, 1) +
      wheel(1.8, 0.2) +
      post(0.16, 0.16) +
      post(1.84, 0.16) +
      wheel(0.18, 0.82) +
      plank(0.08, 0.08, 1.84, 0.84, 0.6, 0.75, WOOD) +
      stand(0.95, 0.5, 0.78, cake) +
      plank(0.05, 0.05, 1.9, 0.9, 2, 2.16, WOOD) +
      post(0.16, 0.84) +
      post(1.84, 0.84) +
      wheel(1.82, 0.84) +
      stand(0.6, 0.45, 2.2, pot) +
      cup(...spot(1.25, 0.45, 2.2), thread) +
      cup(...spot(1.6, 0.65, 2.2), thread)
    );
  },
};
