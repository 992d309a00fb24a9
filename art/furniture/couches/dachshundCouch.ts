/*
 * Draws a couch five cells wide with a dog's head on its right arm, as SVG markup summed from far
 * to near. Paws and tail are painted first, so that the body covers the places where they join it.
 * The head is flat felt rather than blocks and comes last, over everything else. Body, paws and
 * face share the main colour, while the seats take the second.
 */
import { dark, light } from '../../base/colours.ts';
import { at, ellipse, fill } from '../../base/svg.ts';
import type { Furnishing } from '../furnishing.ts';
import { block, shadow } from '../joinery/boxes.ts';
import { CREAM, mark, piece, rod, seam, stroke } from '../joinery/felt.ts';
import { pin, spot } from '../joinery/space.ts';

/** Long enough for all, house-trained. */
export const dachshundCouch: Furnishing = {
  cells: [5, 2],
  suits: [1, 7, 10, 11, 12],
  draw: ({ main, second, thread }) => {
    // Paws reach up to 0.5 while the body starts at 0.36, so the top 0.14 disappears into it. Only
    // three are placed; the left rear corner has none.
    const paw = (x: number, y: number) =>
      block(x, y, 0.5, 0.5, 0.02, 0.5, main, {
        radius: 8,
        thread: false,
        front: stroke('M6 14v5M12 14v5', dark(main, 0.4), 1.6),
      });
    // The head is pinned at height 1.7, exactly where the right arm ends, so a change to that arm
    // has to move the head too. Within the head the neck band goes under the face and the ear over
    // it.
    return (
      shadow(0.1, 0.1, 4.8, 1.8) +
      paw(4.3, 0.2) +
      paw(0.3, 1.4) +
      paw(4.2, 1.4) +
      rod(`M${pin(0.2, 0.5, 1.7)}q-14 -12 -8 -36`, main, 8) +
      block(0.1, 0.1, 4.6, 0.62, 0.36, 2.15, main, { radius: 24 }) +
      block(0.1, 0.5, 0.55, 1.42, 0.36, 1.6, main, { radius: 15 }) +
      block(0.62, 0.6, 1.75, 1.3, 0.36, 1.12, second, { radius: 10, thread }) +
      block(2.35, 0.6, 1.75, 1.3, 0.36, 1.12, second, { radius: 10, thread }) +
      block(4.08, 0.5, 0.62, 1.42, 0.36, 1.7, main, { radius: 15 }) +
      at(
        ...spot(4.35, 1.75, 1.7),
        1,
        piece('M-15 14Q2 26 22 12V22Q4 36 -15 24Z', thread, { shade: 2, outline: 1.6 }) +
          piece(ellipse(0, 31, 5), CREAM, { shade: 1, outline: 1.4 }) +
          piece('M-24 -14C-22 -36 24 -38 27 -12C28 6 14 20 -4 20C-24 20 -38 12 -38 2C-38 -8 -28 -6 -24 -14Z', main, {
            shade: 6,
          }) +
          piece(ellipse(-35, 0, 6, 5), '#3A3358', { shade: 1, outline: 1.4 }) +
          fill(`${ellipse(-14, -10, 3, 3.8)}${ellipse(4, -12, 3, 3.8)}`, mark(main)) +
          stroke('M-30 10q10 7 20 0', mark(main), 1.8) +
          piece('M16 -28C34 -28 42 0 34 22C26 28 16 18 16 2Z', dark(main, 0.22), { shade: 4 }) +
          seam('M22 -18C32 -14 34 4 30 15', light(main, 0.6)),
      )
    );
  },
};
