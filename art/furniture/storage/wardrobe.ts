/*
 * Draws a wardrobe with two doors in its front and luggage on top. Suitcase and hat box start at
 * 5.4, where the top plank ends.
 */
import { dark, light } from '../../base/colours.ts';
import { at } from '../../base/svg.ts';
import type { Furnishing } from '../furnishing.ts';
import { block, leg, plank, shadow } from '../joinery/boxes.ts';
import { CREAM, piece, stroke, WOOD } from '../joinery/felt.ts';
import { HEART } from '../joinery/flat.ts';
import { button, panel } from '../joinery/fronts.ts';
import { drum } from '../joinery/turnery.ts';

/** A sleeve got caught in the door; a hat box and a suitcase live on top. */
export const wardrobe: Furnishing = {
  cells: [3, 1],
  suits: [0, 2, 3, 5, 7, 10, 11, 12],
  draw: ({ main, second, thread }) => {
    // `knob` is counted from the door's left edge. The doors at 4 and 58 put their knobs at 48 and
    // 65, each beside the gap in the middle.
    const door = (x: number, knob: number) =>
      panel(x, 13, 51, 190, light(main, 0.2), { thread, radius: 12 }) +
      at(x + 25.5, 48, 1.3, piece(HEART, second, { shade: 2, outline: 1.4 })) +
      button(x + knob, 112, thread, 5.5);
    // It begins at x 57, in the gap between 55 and 58, and is added after both doors so that it
    // lies over the right one.
    const sleeve =
      piece('M57 150C70 150 74 160 76 172L64 178C62 168 60 164 57 163Z', second, { shade: 2, outline: 1.6 }) +
      stroke('M63 173l11 -5', thread, 2.4);
    return (
      shadow(0, 0, 3, 1) +
      leg(0.25, 0.85, 0.4) +
      leg(2.75, 0.85, 0.4) +
      leg(2.75, 0.2, 0.4) +
      block(0.08, 0.08, 2.84, 0.84, 0.25, 5.2, main, {
        radius: 8,
        thread: false,
        front: door(4, 44) + door(58, 7) + sleeve,
      }) +
      plank(0, 0, 3, 1, 5.15, 5.4, dark(main, 0.12), { top: '' }) +
      block(0.35, 0.2, 1.2, 0.6, 5.4, 6, WOOD, {
        radius: 7,
        thread: CREAM,
        front:
          panel(8, 0, 6, 30, second, { thread: false, radius: 1 }) +
          panel(34, 0, 6, 30, second, { thread: false, radius: 1 }),
      }) +
      drum(2.25, 0.5, 0.42, 5.4, 6, second, { lid: light(second, 0.3), thread })
    );
  },
};
