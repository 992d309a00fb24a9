/*
 * Draws an armchair whose back has a face and two ears; the ears come first, so that the back
 * covers their roots.
 */
import { dark, light } from '../../base/colours.ts';
import { ellipse } from '../../base/svg.ts';
import type { Furnishing } from '../furnishing.ts';
import { cut } from '../joinery/boards.ts';
import { block, leg, shadow } from '../joinery/boxes.ts';
import { piece, stroke } from '../joinery/felt.ts';
import { front } from '../joinery/space.ts';
import { toyFace } from '../joinery/toys.ts';

/** An armchair with ears, so it has heard everything. */
export const hareChair: Furnishing = {
  cells: [2, 2],
  draw: ({ main, second, thread }) => {
    // The turn moves the tip sideways while the root stays at x -9 to 9: 3 puts the tip at x -3,
    // and -3 puts it at 3. It must not go below -4, or the minus sign written before 4 + turn
    // would meet a second one and spoil the path.
    const ear = (x: number, turn: number) =>
      cut(
        x,
        0.42,
        2.5,
        `M-9 0C-${16 + turn} -30 -${8 + turn} -58 ${-turn} -58C${10 - turn} -58 ${14 - turn} -30 9 0Z`,
        0.2,
        main,
        {
          art: piece(
            `M-4 -8C-${9 + turn} -30 -${4 + turn} -48 ${-turn} -48C${5 - turn} -48 ${8 - turn} -30 4 -8Z`,
            second,
            { shade: 0, outline: 0 },
          ),
        },
      );
    // The first arm gets its two lines at the very end, on its front face: x 0.05, y 0.5 + 1.4 =
    // 1.9 and height 1.6.
    return (
      shadow(0.02, 0.02, 1.96, 1.96) +
      leg(0.2, 1.85, 0.3) +
      leg(1.8, 1.85, 0.3) +
      leg(1.85, 0.2, 0.3) +
      ear(0.65, 3) +
      ear(1.35, -3) +
      block(0.05, 0.05, 1.9, 0.6, 0.2, 2.65, main, {
        radius: 20,
        front:
          piece(ellipse(38, 30, 25, 17), light(main, 0.65), { outline: 0, shade: 3 }) +
          toyFace(38, 27, 13) +
          piece(ellipse(38, 28, 3.6, 2.8), thread, { outline: 1.2, shade: 0 }),
      }) +
      block(0.05, 0.5, 0.44, 1.4, 0.2, 1.6, main, { radius: 13 }) +
      block(0.46, 0.58, 1.08, 1.32, 0.2, 1.1, second, { radius: 10, thread }) +
      block(1.51, 0.5, 0.44, 1.4, 0.2, 1.6, main, {
        radius: 13,
        front: stroke('M6 9v7M11 9v7', dark(main, 0.35), 1.8),
      }) +
      front(0.05, 1.9, 1.6, stroke('M6 9v7M11 9v7', dark(main, 0.35), 1.8))
    );
  },
};
