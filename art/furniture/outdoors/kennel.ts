/*
 * Draws a kennel with a dog sitting in its doorway and a bone on the gable. House and roof are
 * outlines cut to a depth, the dog is an upright figure, and the bone is set on the front. They
 * are joined from back to front, because later SVG covers earlier.
 */
import { dark, INK } from '../../base/colours.ts';
import { at, ellipse, fill } from '../../base/svg.ts';
import type { Furnishing } from '../furnishing.ts';
import { cut } from '../joinery/boards.ts';
import { shadow } from '../joinery/boxes.ts';
import { CREAM, piece, seam, stroke } from '../joinery/felt.ts';
import { front, stand } from '../joinery/space.ts';
import { toyFace } from '../joinery/toys.ts';

/** A bone over the door says who lives here. */
export const kennel: Furnishing = {
  cells: [2, 2],
  // The dog stands at 1.72, just before the wall at 1.7, and at x 1, which is the middle of the
  // doorway (24 to 56, at 40 units to a cell). The roof follows at 1.84 and is 1.78 deep against
  // the wall's 1.5, so it juts out 0.14 at both ends. The bone lies further back than the roof's
  // front edge but is added after it, so the roof cannot cover it.
  draw: ({ main, second, thread }) =>
    shadow(0.08, 0.08, 1.84, 1.84) +
    cut(0, 1.7, 0, 'M10 0V-56L40 -90L70 -56V0Z', 1.5, CREAM, {
      edge: dark(CREAM, 0.22),
      art:
        stroke('M10 -14H70M10 -28H70M10 -42H70M10 -56H70', dark(CREAM, 0.16), 1.4) +
        piece('M24 0V-30A16 18 0 0 1 56 -30V0Z', '#4A3142', { shade: 0, rim: 0 }),
    }) +
    stand(
      1,
      1.72,
      0,
      piece('M-15 2C-16 -28 14 -30 13 4Z', '#C98447', { shade: 3 }) +
        piece(ellipse(0, -30, 17, 15), '#C98447', {
          inside: fill(ellipse(1, -22, 9, 8), CREAM) + fill(ellipse(9, -36, 7, 9), '#8A5535'),
        }) +
        piece(
          'M-14 -40C-26 -38 -26 -20 -18 -20C-12 -22 -14 -32 -10 -40ZM13 -40C25 -38 25 -20 18 -20C12 -22 14 -32 10 -40Z',
          '#8A5535',
          { shade: 2 },
        ) +
        fill(ellipse(0, -27, 3.4, 2.4), INK) +
        toyFace(0, -31, 7),
    ) +
    cut(0, 1.84, 0, 'M1 -50L40 -96L79 -50L72 -43L40 -81L8 -43Z', 1.78, main, {
      edge: dark(main, 0.16),
      art: seam('M7 -49L40 -88L73 -49', thread),
    }) +
    front(
      0,
      1.72,
      0,
      at(
        40,
        -64,
        0.9,
        piece('M-10 -3C-16 -8 -18 2 -13 2C-18 6 -12 10 -9 4H9C12 10 18 6 13 2C18 2 16 -8 10 -3Z', second, {
          shade: 2,
          outline: 1.5,
        }),
      ),
    ),
};
