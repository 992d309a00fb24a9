/*
 * Builds a side view from flat cut shapes, ordered from the far side to the near one: rocker,
 * legs, woolly body, blanket, legs, rocker. The two helpers repeat a shape at another depth, and
 * the head is added last, on top of everything.
 */
import { type Colour, dark, INK } from '../../base/colours.ts';
import { ellipse, fill } from '../../base/svg.ts';
import type { Furnishing } from '../furnishing.ts';
import { cut } from '../joinery/boards.ts';
import { shadow } from '../joinery/boxes.ts';
import { CREAM, piece, seam, stroke } from '../joinery/felt.ts';
import { stand } from '../joinery/space.ts';

/** For whoever finds horses too tall. */
export const rockingSheep: Furnishing = {
  cells: [2, 1],
  // The y values climb from 0.3 to 0.9 in the order of the calls. A new part belongs at the place
  // its y gives it, or it will be painted over a nearer one.
  draw: ({ main, thread }) => {
    // Both rockers share this outline and differ in y alone, which keeps the pair parallel.
    const rocker = (y: number) => cut(0, y, 0.06, 'M3 -12Q40 12 77 -12L73 -19Q40 3 7 -19Z', 0.1, main);
    // One path holds both legs of a side. They reach up to -44, above the lower edge of the wool,
    // so the body painted after the far pair covers its tops.
    const legs = (y: number, colour: Colour) =>
      cut(0, y, 0, 'M19 -8L22 -44H31L29 -5ZM51 -5L49 -44H58L61 -8Z', 0.1, colour);
    return (
      shadow(0.1, 0.15, 1.8, 0.75) +
      rocker(0.3) +
      legs(0.32, '#6B4A3A') +
      cut(
        0,
        0.78,
        0,
        'M16 -40C6 -46 8 -58 15 -60C12 -72 24 -78 31 -73C38 -82 50 -80 53 -73C64 -76 70 -66 66 -58C72 -48 64 -38 56 -40C48 -32 38 -33 34 -38C28 -32 18 -34 16 -40Z',
        0.5,
        CREAM,
        {
          edge: dark(CREAM, 0.14),
          art: stroke('M22 -50a5 5 0 1 1 6 4M52 -52a5 5 0 1 1 6 4M36 -42a4 4 0 1 1 5 3', dark(CREAM, 0.25), 1.6),
        },
      ) +
      cut(0, 0.82, 0, 'M30 -76Q40 -82 50 -76L52 -52Q41 -46 30 -52Z', 0.58, main, {
        art: seam('M33 -73L34 -55Q41 -51 48 -55L47 -73', thread),
      }) +
      legs(0.84, '#6B4A3A') +
      rocker(0.9) +
      stand(
        1.55,
        0.55,
        1.1,
        piece(
          'M-16 -22C-30 -26 -34 -14 -26 -12C-20 -12 -16 -16 -14 -18ZM16 -22C30 -26 34 -14 26 -12C20 -12 16 -16 14 -18Z',
          '#6B4A3A',
          { shade: 2 },
        ) +
          piece('M-17 -24C-18 -4 -10 10 0 10C10 10 18 -4 17 -24Z', '#6B4A3A') +
          piece(
            'M-18 -20C-26 -26 -20 -38 -12 -36C-8 -44 8 -44 12 -36C20 -38 26 -26 18 -20C14 -14 8 -16 6 -20C2 -14 -4 -14 -6 -20C-10 -14 -16 -14 -18 -20Z',
            CREAM,
            { shade: 3 },
          ) +
          fill(ellipse(-7, -9, 3.4, 4) + ellipse(7, -9, 3.4, 4), CREAM) +
          fill(ellipse(-6.5, -8, 1.8, 2.4) + ellipse(7.5, -8, 1.8, 2.4), INK) +
          stroke('M-4 2q4 4 8 0', CREAM, 1.6),
      )
    );
  },
};
