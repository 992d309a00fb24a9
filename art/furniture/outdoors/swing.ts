/*
 * Draws a swing between two frames, painted from the far side to the near one, so that the seat
 * hangs between its ropes.
 */
import { line } from '../../base/colours.ts';
import type { Furnishing } from '../furnishing.ts';
import { block, shadow } from '../joinery/boxes.ts';
import { CREAM, piece, rod, stroke, WOOD } from '../joinery/felt.ts';
import { each, inTurn } from '../joinery/flat.ts';
import { front, spot, track } from '../joinery/space.ts';
import { roundShadow } from '../joinery/turnery.ts';

/** The flags tell how high it went. */
export const swing: Furnishing = {
  cells: [3, 2],
  draw: ({ main, second, thread }) => {
    // The crossbar ends just inside the legs: at height 1.6 the leg stands at y 0.2 + 0.8 * 1.6 /
    // 4.4, about 0.49, and the bar begins at 0.55.
    const frame = (x: number) =>
      rod(track([spot(x, 0.2), spot(x, 1, 4.4), spot(x, 1.8)]), WOOD, 7) +
      rod(track([spot(x, 0.55, 1.6), spot(x, 1.45, 1.6)]), WOOD, 5);
    // The same path twice: the wider stroke remains visible as an outline around the narrower one.
    const rope = (x: number, y: number) =>
      stroke(track([spot(x, y, 4.3), spot(x, y, 1.1)]), line(CREAM), 4.5) +
      stroke(track([spot(x, y, 4.3), spot(x, y, 1.1)]), '#E8D3B4', 2.4);
    const flags = each([0.5, 0.85, 1.2, 1.55, 1.9, 2.25], (x, i) =>
      front(x, 1, 4.25, piece('M0 0H13L6.500 15Z', inTurn([main, second, thread], i), { shade: 2, outline: 1.5 })),
    );
    // The ropes at y 0.84 come before the seat and those at 1.18 after it, so one pair passes
    // behind the cushion and the other in front.
    return (
      shadow(0.95, 0.8, 1.1, 0.5) +
      each(
        [
          [0.15, 0.2],
          [0.15, 1.8],
          [2.8, 0.2],
          [2.8, 1.8],
        ],
        ([x, y]) => roundShadow(x, y, 0.16),
      ) +
      frame(0.15) +
      rope(1, 0.84) +
      rope(2, 0.84) +
      block(0.86, 0.72, 1.28, 0.56, 0.98, 1.12, WOOD, { radius: 4, thread: false }) +
      block(0.98, 0.74, 1.04, 0.52, 1.12, 1.34, { main, weave: 'gingham', second }, { radius: 9, thread }) +
      rope(1, 1.18) +
      rope(2, 1.18) +
      rod(track([spot(-0.05, 1, 4.4), spot(2.95, 1, 4.4)]), WOOD, 9) +
      flags +
      frame(2.8)
    );
  },
};
