/*
 * Composes a machine from one large block whose front and side carry prepared art, then stacks
 * folded linen and a bottle on top. The window, face and bag are built first, in the flat
 * coordinates of the panel they go on.
 */
import { line } from '../../base/colours.ts';
import { at, ellipse } from '../../base/svg.ts';
import type { Furnishing } from '../furnishing.ts';
import { block, shadow } from '../joinery/boxes.ts';
import { CREAM, GREEN, piece, rod, STEEL, stroke, WOOD } from '../joinery/felt.ts';
import { each } from '../joinery/flat.ts';
import { button, panel, rounded } from '../joinery/fronts.ts';
import { stand } from '../joinery/space.ts';
import { foam } from './parts.ts';

/** Two knobs and a round window make a face that is fond of socks. */
export const washer: Furnishing = {
  cells: [2, 2],
  draw: ({ main, second, thread }) => {
    const sock = piece(
      'M-6 -13H5V1Q6 5 12 7Q16 11 12 15H1Q-6 14 -6 6Z',
      { main: second, weave: 'breton', second: thread },
      { shade: 2, outline: 1.5 },
    );
    // The washing and the foam go inside the glass, not on top of it. The glass ends at 68 + 22 =
    // 90, so bubbles centred between 84 and 89 gather at its bottom. The white glint is added
    // last.
    const window =
      piece(ellipse(38, 68, 29), STEEL, { shade: 3 }) +
      piece(ellipse(38, 68, 22), '#5F8FB0', {
        shade: 3,
        outline: 1.6,
        inside:
          at(30, 62, 1, sock, 24) +
          at(48, 76, 1, piece('M-12 -8H12V10H-12Z', thread, { shade: 2, outline: 1.5 }), -30) +
          foam([
            [24, 84, 6],
            [33, 88, 7],
            [43, 89, 6],
            [52, 85, 6],
          ]),
      }) +
      stroke('M24 60Q28 52 36 50', '#FFFFFF', 3);
    // The pegs are painted before the bag, whose top at 32 hides their lower ends. The string
    // spans 22 to 56, the bag's own width.
    const pegs =
      rod('M30 36V24M38 38V22M46 36V26', WOOD, 3.4) +
      panel(22, 32, 34, 38, second, { thread, radius: 7 }) +
      stroke('M22 36Q39 8 56 36', line(second), 1.8);
    // The knobs at 23 and 53 lie evenly about 38, the centre of the window.
    const eyes = each([23, 53], (x) => button(x, 19, second, 8)) + stroke('M8 29l3 -5M64 29l3 -5', '#E0484F', 2);
    // Each folded cloth starts at the height where the last one ends: 2.5, 2.7, 2.9. The sizes
    // drop by 0.04 and the corners move in by 0.02, which keeps the pile centred at 0.825.
    return (
      shadow(0, 0, 2, 2) +
      block(0.05, 0.05, 1.9, 1.9, 0.04, 2.5, main, { radius: 12, thread, front: eyes + window, side: pegs }) +
      block(0.35, 0.35, 0.95, 0.95, 2.5, 2.7, second, { radius: 7 }) +
      block(0.37, 0.37, 0.91, 0.91, 2.7, 2.9, CREAM, { radius: 7, thread: second }) +
      block(0.39, 0.39, 0.87, 0.87, 2.9, 3.1, thread, { radius: 7 }) +
      stand(
        1.6,
        0.8,
        2.5,
        piece('M-10 0V-24L-5 -30H5L10 -24V0Q0 5 -10 0Z', GREEN, { shade: 3 }) +
          piece(rounded(-5, -38, 10, 9, 2), CREAM, { shade: 1, outline: 1.6 }) +
          foam([[0, -12, 5]]),
      )
    );
  },
};
