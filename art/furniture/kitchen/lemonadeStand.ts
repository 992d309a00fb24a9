/*
 * Builds a lemonade stand as one string of SVG from the three colours handed to draw. Small
 * helpers and finished pieces are made first, then joined in painting order, so whatever comes
 * later covers what came before. The awning's stripes, edge and stitching all take their corners
 * from one sloping surface, and the hanging flaps are placed to meet its low end.
 */
import { line } from '../../base/colours.ts';
import { at, ellipse, fill } from '../../base/svg.ts';
import type { Furnishing } from '../furnishing.ts';
import { block, plank, shadow } from '../joinery/boxes.ts';
import { CREAM, GOLD, GREEN, piece, rod, seam, stroke, WOOD } from '../joinery/felt.ts';
import { times } from '../joinery/flat.ts';
import { panel } from '../joinery/fronts.ts';
import { closed, front, spot, stand, track } from '../joinery/space.ts';

/** Summer: a stand with a striped awning and too many lemons. */
export const lemonadeStand: Furnishing = {
  cells: [3, 2],
  draw: ({ main, second, thread }) => {
    // The parameter called radius lands in the slot of at that turns the art, so 20 tilts a lemon
    // and 0 leaves it level.
    const lemon = (x: number, y: number, size = 1, radius = 0) =>
      at(
        x,
        y,
        size,
        piece('M-13 0C-9 -10 6 -11 11 -2L14 0L11 3C6 10 -9 10 -13 0Z', '#F7CF3D', { shade: 2, outline: 1.5 }),
        radius,
      );
    // Odd stripes are CREAM, so a cream main would disappear among them; second takes its place.
    const stripe = main === CREAM ? second : main;
    // u runs along the stand in cells and v from back to front: v = 0 gives depth 0.35 at height
    // 4.95, v = 1 gives depth 1.95 at height 4.2. The flaps repeat 1.95 and 4.2 by hand, so change
    // them together.
    const slope = (u: number, v: number) => spot(u, 0.35 + v * 1.6, 4.95 - v * 0.75);
    const stripes = times(6, (i) =>
      fill(
        closed([slope(i / 2, 0), slope(i / 2 + 0.5, 0), slope(i / 2 + 0.5, 1), slope(i / 2, 1)]),
        i % 2 ? CREAM : stripe,
      ),
    );
    // Six flaps of 20 units span the same three cells as six half-cell stripes, and the same
    // odd-even test matches each flap to its stripe.
    const flaps = times(6, (i) =>
      piece(`M${i * 20} 0h20v13q-10 11 -20 0Z`, i % 2 ? CREAM : stripe, { shade: 2, outline: 1.6 }),
    );
    const post = (x: number, y: number, z: number) => stand(x, y, 0, rod(`M0 -3V${-z * 45}`, WOOD, 6));
    const jug =
      piece('M-13 0L-15 -32H13L12 0Q0 5 -13 0Z', '#FFF6CE', {
        shade: 3,
        inside: fill('M-20 -22H20V8H-20Z', '#F9DC66'),
      }) +
      stroke('M14 -27q12 0 9 10q-2 7 -10 7', line(GOLD), 2.6) +
      piece(ellipse(-3, -14, 6), '#FFF3B0', { shade: 0, outline: 1.5 });
    const glass =
      piece('M-7 0L-9 -19H9L7 0Q0 3 -7 0Z', '#FFF6CE', {
        shade: 2,
        outline: 1.5,
        inside: fill('M-10 -13H10V5H-10Z', '#F9DC66'),
      }) + stroke('M1 -12L7 -29', thread === CREAM ? main : thread, 2.6);
    const sign =
      panel(28, 22, 60, 48, CREAM, { thread: main, radius: 10 }) +
      lemon(56, 48, 1.5, -14) +
      piece('M66 36C70 26 80 26 84 30C80 38 72 40 66 36Z', GREEN, { shade: 1, outline: 1.4 });
    // Back posts come before the counter, front posts after it, and the awning last over both
    // pairs.
    return (
      shadow(0, 0.3, 3, 1.65) +
      post(0.12, 0.45, 4.8) +
      post(2.88, 0.45, 4.8) +
      block(0.1, 0.95, 2.8, 0.85, 0.03, 2, second, { radius: 6, thread: false, front: sign }) +
      plank(0.14, 0.85, 2.78, 1.05, 1.95, 2.15, WOOD) +
      stand(0.7, 1.35, 2.17, jug) +
      stand(1.25, 1.5, 2.17, glass) +
      stand(1.65, 1.5, 2.17, glass) +
      stand(
        2.3,
        1.35,
        2.17,
        lemon(-12, -18) +
          lemon(10, -19, 1, 20) +
          lemon(0, -26) +
          piece('M-24 -16Q0 -6 24 -16L18 2Q0 8 -18 2Z', WOOD, { shade: 3 }) +
          seam('M-18 -7Q0 1 18 -7'),
      ) +
      post(0.12, 1.88, 4.2) +
      post(2.88, 1.88, 4.2) +
      stripes +
      stroke(closed([slope(0, 0), slope(3, 0), slope(3, 1), slope(0, 1)]), line(stripe)) +
      seam(track([slope(0.1, 0.93), slope(2.9, 0.93), slope(2.9, 0.07)]), thread) +
      front(0, 1.95, 4.2, flaps)
    );
  },
};
