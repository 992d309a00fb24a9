/*
 * Draws a television on a low cabinet. The picture on the screen and the row of tapes are made
 * first as flat art, one cut to the screen's rounded outline and the other placed inside a niche.
 * Painting then climbs from the legs to the cabinet, the set and the aerial. The niches and the
 * screen belong to the fronts of their boxes, so they follow when a box moves.
 */
import { dark } from '../../base/colours.ts';
import { at, ellipse, fill } from '../../base/svg.ts';
import type { Furnishing } from '../furnishing.ts';
import { block, leg, plank, shadow } from '../joinery/boxes.ts';
import { CREAM, GOLD, piece, rod, STEEL, stroke, WOOD } from '../joinery/felt.ts';
import { times } from '../joinery/flat.ts';
import { button, niche, panel, rounded } from '../joinery/fronts.ts';
import { stand } from '../joinery/space.ts';
import { plush } from '../joinery/toys.ts';
import { clip } from './parts.ts';

/** A kite film is on; films on tape stand below. */
export const television: Furnishing = {
  cells: [3, 1],
  draw: ({ main, second, thread }) => {
    // The hills run from 0 to 80, past the screen's 8 to 66, so the cut leaves no bare edge. The
    // kite's string is painted before the kite, which hides where it is tied. The gold patches
    // fill opposite quarters of the kite.
    const film = clip(
      rounded(8, 9, 58, 50, 10),
      fill('M0 46Q20 30 40 44T80 40V70H0Z', '#5B9C6A') +
        fill(ellipse(20, 22, 7), '#FDE9C6') +
        stroke('M46 28Q40 44 30 46', CREAM, 1.4) +
        at(
          48,
          24,
          1,
          piece('M0 -13L9 -4L0 15L-9 -4Z', '#E4573D', {
            shade: 0,
            outline: 1.4,
            inside: fill('M0 -13L9 -4H0V15L-9 -4H0Z', GOLD),
          }),
          -14,
        ),
    );
    const tapeColours = [main, thread, second];
    // Seven tapes on a pitch of 6 end at 55.6, just inside the niche's right edge at 57. i % 3
    // stays within 0 to 2, so the ! holds while the list has three colours.
    const tapes = times(7, (i) =>
      piece(rounded(14 + i * 6, 11, 5.6, 20, 1), tapeColours[i % 3]!, { shade: 1, outline: 1.2 }),
    );
    // The legs reach 0.4 but the cabinet starts at 0.25, so it overlaps their tops. The aerial's
    // dome comes last to hide where its two rods meet.
    return (
      shadow(0, 0, 3, 1) +
      leg(0.2, 0.82, 0.4) +
      leg(2.8, 0.82, 0.4) +
      leg(2.8, 0.18, 0.4) +
      plank(0.03, 0.03, 2.94, 0.94, 0.25, 1.25, WOOD, {
        front:
          niche(5, 6, 52, 32, WOOD, tapes) +
          niche(
            61,
            6,
            52,
            32,
            WOOD,
            plush(88, 20, 0.5, second, 'cat') + piece(rounded(72, 26, 34, 8, 4), thread, { shade: 1, outline: 1.4 }),
          ),
      }) +
      block(0.3, 0.1, 2.4, 0.75, 1.28, 2.92, main, {
        radius: 13,
        thread: false,
        front:
          panel(3, 4, 68, 61, dark(main, 0.28), { thread: false, radius: 12 }) +
          film +
          button(82, 17, thread, 5.5) +
          button(82, 33, second, 5.5) +
          stroke('M76 46h13M76 52h13M76 58h13', dark(main, 0.35), 2),
      }) +
      stand(
        1.45,
        0.45,
        2.92,
        rod('M0 -2L-24 -44M0 -2L22 -40', STEEL, 2) +
          piece(ellipse(-24, -45, 4), thread, { shade: 1, outline: 1.5 }) +
          piece(ellipse(22, -41, 4), thread, { shade: 1, outline: 1.5 }) +
          piece('M-11 0Q-9 -10 0 -10Q9 -10 11 0Q0 5 -11 0Z', second, { shade: 2 }),
      )
    );
  },
};
