/*
 * Draws an upright piano with open sheet music, a metronome, a plush hare and a stool. The keys
 * and the music are flat art: one is laid on the top of the keyboard block, the other on the front
 * of the case. The case is painted first, then its lid, the keyboard and the things standing on
 * the lid, with the stool last as the nearest.
 */
import { type Colour, dark, INK, light } from '../../base/colours.ts';
import { at, ellipse, fill } from '../../base/svg.ts';
import type { Furnishing } from '../furnishing.ts';
import { block, plank, shadow } from '../joinery/boxes.ts';
import { CREAM, piece, rod, stroke, WOOD } from '../joinery/felt.ts';
import { times } from '../joinery/flat.ts';
import { panel, rounded } from '../joinery/fronts.ts';
import { stand } from '../joinery/space.ts';
import { plush } from '../joinery/toys.ts';
import { drum, turned } from '../joinery/turnery.ts';

/** a picture cut to a shape */
const note = (x: number, y: number, colour: Colour, size = 1) =>
  at(x, y, size, fill(ellipse(0, 0, 4, 3) + ellipse(11, -2, 4, 3), colour) + stroke('M3 -1V-14L14 -16V-3', colour, 2));

/** Somebody listens on top of it. */
export const piano: Furnishing = {
  cells: [3, 2],
  suits: [0, 2, 4, 8, 10, 11, 13],
  draw: ({ main, second, thread }) => {
    // Lines every 7.2 units divide the 108-wide strip into 15 white keys. Black keys sit over the
    // lines between them, skipping the third and seventh gap of each seven, as on a real keyboard
    // starting at C; 10 of the 14 are drawn.
    const ivory =
      times(15, (i) => stroke(`M${4 + i * 7.2} 1v17`, '#B9A88C', 1.2)) +
      times(14, (i) => (i % 7 === 2 || i % 7 === 6 ? '' : fill(rounded(8.6 + i * 7.2, 0, 4.6, 10, 1), INK)));
    const keys = fill(rounded(4, 1, 108, 17, 1), '#FFFDF4') + ivory;
    // The page fold is at 58, close to the middle of the panel behind it, and both halves are
    // mirrored around it.
    const sheet =
      piece('M36 12L58 15L80 12V44L58 47L36 44Z', '#FFFDF4', { shade: 0, outline: 1.5 }) +
      stroke('M58 15V47M40 21l14 2M40 29l14 2M62 23l14 -2M62 31l14 -2', '#C9B99A', 1.3) +
      note(43, 40, INK, 0.6) +
      note(66, 39, INK, 0.6);
    // The keyboard block meets the case between its two panels. Its underside at 1.2 is 1.65 below
    // the case top, about 74 units, which is where the lower panel starts. The stool's seat begins
    // at 0.78, slightly under the leg's top at 0.8, so no gap opens.
    return (
      shadow(0, 0, 3, 1.9) +
      block(0.04, 0.04, 2.92, 0.72, 0.03, 2.85, main, {
        radius: 8,
        thread: false,
        front:
          panel(5, 6, 106, 46, light(main, 0.14), { thread, radius: 6 }) +
          sheet +
          panel(5, 74, 106, 46, light(main, 0.1), { thread: false, radius: 6 }),
      }) +
      plank(0, 0, 3, 0.84, 2.8, 2.98, dark(main, 0.1), { top: '' }) +
      stand(0.12, 1.16, 0, rod('M2 -3V-56', main, 6)) +
      block(0.04, 0.76, 2.92, 0.5, 1.2, 1.5, main, { radius: 5, thread: false, top: keys }) +
      stand(2.86, 1.18, 0, rod('M0 -3V-54', main, 6)) +
      stand(
        0.5,
        0.45,
        2.98,
        piece('M-10 0L-5 -30H5L10 0Q0 5 -10 0Z', WOOD, { shade: 2 }) + stroke('M0 -6L7 -26', CREAM, 2.2),
      ) +
      stand(2.4, 0.42, 2.98, plush(0, -24, 0.62, second, 'hare', true)) +
      turned(
        1.5,
        1.6,
        [
          [0.24, 0.03],
          [0.09, 0.2],
          [0.09, 0.8],
        ],
        main,
      ) +
      drum(1.5, 1.6, 0.32, 0.78, 1.08, second, { thread })
    );
  },
};
