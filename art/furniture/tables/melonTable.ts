/*
 * Draws half a melon, cut side up, as the table. The rind is a pixel outline round the projected
 * centre, while the cut face is a set of discs in cells, so the two must be kept in step by hand.
 */
import { light, line } from '../../base/colours.ts';
import { ellipse, fill } from '../../base/svg.ts';
import type { Furnishing } from '../furnishing.ts';
import { leg } from '../joinery/boxes.ts';
import { GREEN, piece, seam, stroke } from '../joinery/felt.ts';
import { each } from '../joinery/flat.ts';
import { spot } from '../joinery/space.ts';
import { disc, roundShadow } from '../joinery/turnery.ts';

/** Half a melon on legs. */
export const melonTable: Furnishing = {
  cells: [2, 2],
  suits: [0, 1, 6, 7, 12],
  draw: ({ main }) => {
    // The centre on the floor. A unit of height is 45 px, so the cut face at 1.29 lies 58 px above
    // it, which is the y - 58 used below.
    const [x, y] = spot(1, 1);
    // Offsets from the middle of the cut face, joined into one path so that a single fill paints
    // the seeds.
    const seeds = each(
      [
        [-26, -3],
        [-12, 8],
        [6, -10],
        [20, 5],
        [-6, -2],
        [30, -6],
        [-16, -12],
        [8, 13],
      ],
      ([i, j]) => ellipse(x + i, y - 58 + j, 1.7, 2.6),
    );
    // The legs come first, so the rind covers their upper ends. The discs shrink from 0.955 to
    // 0.84, which leaves a pale ring of rind round the flesh, and the seam follows inside it at
    // 0.76.
    return (
      roundShadow(1.05, 1.02, 0.7) +
      leg(0.6, 1.3, 0.4) +
      leg(1.4, 1.35, 0.4) +
      leg(1.35, 0.6, 0.4) +
      piece(
        `M${x - 54} ${y - 58}C${x - 52} ${y - 14} ${x - 26} ${y - 2} ${x} ${y - 2}S${x + 52} ${y - 14} ${x + 54} ${y - 58}Z`,
        GREEN,
        {
          shade: 9,
          inside: stroke(
            `M${x - 34} ${y - 50}q4 32 22 48M${x} ${y - 40}v40M${x + 34} ${y - 50}q-4 32 -22 48`,
            '#8DB56E',
            7,
          ),
        },
      ) +
      piece(disc(1, 1, 0.955, 1.29), '#DCE8B4', { shade: 0 }) +
      piece(disc(1, 1, 0.84, 1.29), main, { shade: 4, outline: 0 }) +
      fill(seeds, line(main)) +
      seam(disc(1, 1, 0.76, 1.29), light(main, 0.7))
    );
  },
};
