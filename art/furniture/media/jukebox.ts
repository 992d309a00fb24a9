/*
 * Draws a jukebox as one thick arched board on a low base. Everything on its face is flat art in
 * the board's own coordinates, with 0 at the foot and negative values going up. From the top down
 * come the nested arches with a record inside them, two rows of keys, and a cloth panel.
 */
import { dark, light } from '../../base/colours.ts';
import { at, ellipse } from '../../base/svg.ts';
import type { Furnishing } from '../furnishing.ts';
import { cut } from '../joinery/boards.ts';
import { plank, shadow } from '../joinery/boxes.ts';
import { CREAM, piece, stroke } from '../joinery/felt.ts';
import { each, HEART, times } from '../joinery/flat.ts';
import { button, panel } from '../joinery/fronts.ts';

/** Songs for a button. */
export const jukebox: Furnishing = {
  cells: [2, 1],
  draw: ({ main, second, thread }) => {
    // Centred on 39, the middle of the 78-wide board, so a radius of 39 would follow its outline.
    const arch = (radius: number, y: number) =>
      `M${39 - radius} ${y}V-120A${radius} ${radius} 0 0 1 ${39 + radius} -120V${y}Z`;
    // Must run from large to small: each arch covers the middle of the last, leaving bands 5 wide.
    const bows = each(
      [
        [34, main === CREAM ? second : light(main, 0.35)],
        [29, thread],
        [24, second],
        [19, '#FFE9A8'],
      ],
      ([r, colour]) => piece(arch(r, -84), colour, { shade: 0, outline: 1.5 }),
    );
    const disc =
      piece(ellipse(39, -112, 15), '#4A4E66', { shade: 2, outline: 1.5 }) +
      stroke(ellipse(39, -112, 10), '#7A80A0', 1.2) +
      piece(ellipse(39, -112, 5), '#E4573D', { shade: 0, outline: 1.3 });
    // Five to a row: i = 7 gives column 2 of the second row, at 39, -60.
    const keys = times(10, (i) => button(13 + (i % 5) * 13, -72 + Math.floor(i / 5) * 12, i % 3 ? CREAM : thread, 4));
    const cloth =
      panel(10, -50, 58, 40, second, { thread: false, radius: 8 }) +
      at(39, -30, 1.3, piece(HEART, thread, { shade: 1, outline: 1.6 }));
    return (
      shadow(0, 0, 2, 1) +
      plank(0, 0, 2, 1, 0, 0.16, dark(main, 0.15), { radius: 4, top: '' }) +
      cut(0.02, 0.95, 0.14, 'M0 0V-120A39 39 0 0 1 78 -120V0Z', 0.85, main, { art: bows + disc + keys + cloth })
    );
  },
};
