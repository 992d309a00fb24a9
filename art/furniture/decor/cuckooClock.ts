/*
 * Draws a cuckoo clock with cones, pendulum, house, bird and dial as SVG markup for the wall.
 * Whatever hangs is painted first, so the house covers the upper ends of the chains. The roof goes
 * over the walls, then the bird goes into its dark doorway, and the dial and leaves finish the
 * front.
 */
import { INK, line } from '../../base/colours.ts';
import { at, ellipse, fill } from '../../base/svg.ts';
import type { Furnishing } from '../furnishing.ts';
import { CREAM, GOLD, GREEN, piece, seam, stroke, WOOD } from '../joinery/felt.ts';
import { dot, HEART, LEAF, times } from '../joinery/flat.ts';
import { hang, raised } from '../joinery/wall.ts';
import { small } from './parts.ts';

/** Hungry on the hour. */
export const cuckooClock: Furnishing = {
  cells: [2, 4],
  draw: ({ main, second, thread }) => {
    // The y is where the cone begins; it is 24 units long, and its chain starts at 92, behind the
    // house. Its outline goes down one side and back up the other, mirrored around x, so both
    // halves need the same change.
    const cone = (x: number, y: number) =>
      stroke(`M${x} 92V${y}`, line(GOLD), 1.5) +
      piece(
        `M${x} ${y}C${x + 8} ${y + 4} ${x + 6} ${y + 18} ${x} ${y + 24}C${x - 6} ${y + 18} ${x - 8} ${y + 4} ${x} ${y}Z`,
        '#9A6238',
        small,
      ) +
      stroke(`M${x - 4} ${y + 8}l4 3l4 -3M${x - 4} ${y + 14}l4 3l4 -3`, line('#9A6238'), 1.1);
    // The walls run from 16 to 66 and are raised by 6, so their front is centred on 41 - 6 = 35.
    // The dial, doorway seam and leaves rely on that 35, and the dial's 78 is found the same way
    // from 72 + 6. A cream second colour is swapped for a fixed teal on the bird, while the
    // pendulum hangs at 38, between the cones.
    return hang(
      cone(22, 126) +
        cone(54, 146) +
        stroke('M38 92V116', line(GOLD), 2.4) +
        at(38, 120, 1, piece(HEART, GOLD, small)) +
        raised('M16 46H66V98H16Z', 6, main) +
        raised('M10 50L43 10L77 50L70 56L43 26L17 56Z', 8, WOOD, { shade: 3 }) +
        seam('M10 55L35 27L60 55', CREAM) +
        piece('M25 54V46C25 34 43 34 43 46V54Z', '#4A3A4E', { shade: 0, outline: 1.5 }) +
        piece('M23 48C22 38 32 34 37 40C42 42 42 50 36 54H26Z', second === CREAM ? '#3F9BA6' : second, {
          shade: 1.5,
          outline: 1.4,
        }) +
        fill('M24 45L15 48L24 51Z', GOLD) +
        dot(29, 44, 1.5, INK) +
        piece(ellipse(35, 78, 17), CREAM, { shade: 2, outline: 1.6 }) +
        times(12, (i) => {
          // Hour marks go clockwise from the right: i = 9 gives 35, 65, the top of the dial. As 9
          // divides by 3, it gets the larger dot.
          const t = (i / 12) * 2 * Math.PI;
          return dot(35 + 13 * Math.cos(t), 78 + 13 * Math.sin(t), i % 3 ? 0.9 : 1.7, line(main));
        }) +
        stroke('M35 78V68M35 78L42 82', INK, 2.4) +
        dot(35, 78, 2, thread) +
        at(35, 108, 0.9, piece(LEAF, GREEN, { shade: 1, outline: 1.2 }), -78) +
        at(35, 108, 0.9, piece(LEAF, GREEN, { shade: 1, outline: 1.2 }), 78) +
        at(35, 32, 0.7, piece(LEAF, GREEN, { shade: 1, outline: 1.2 }), -50) +
        at(35, 32, 0.7, piece(LEAF, GREEN, { shade: 1, outline: 1.2 }), 50),
    );
  },
};
