/*
 * Draws a bed as a boat, from the far side to the near one: hull side, end board, mast and sail,
 * bedding, second end board, second hull side. The bedding lies between the boards, so the nearer
 * ones cover its edges.
 */
import { dark, light, line } from '../../base/colours.ts';
import { at, ellipse } from '../../base/svg.ts';
import type { Furnishing } from '../furnishing.ts';
import { cut, gable } from '../joinery/boards.ts';
import { shadow } from '../joinery/boxes.ts';
import { CREAM, piece, rod, seam, stroke, WOOD } from '../joinery/felt.ts';
import { STAR } from '../joinery/flat.ts';
import { spot } from '../joinery/space.ts';
import { bedding } from './parts.ts';

/** Under sail, with a lifebuoy for bad dreams. */
export const boatBed: Furnishing = {
  cells: [5, 3],
  draw: ({ main, second, thread }) => {
    // Used for both long sides, at y 0.28 and 2.94, so a change to the curve keeps them matched.
    // The decoration on the near side follows this outline and has to be adjusted by hand.
    const hull = 'M14 0Q0 -28 0 -66Q40 -44 96 -42T192 -66Q192 -28 180 0Z';
    // Foot of the mast in drawing coordinates; mast, sail and pennant are offsets from it and move
    // as one.
    const [x, y] = spot(0.55, 1.5);
    // The sail's stripes switch to the main colour when the second is cream, as they would vanish
    // on the cream sail. The lifebuoy is one circle stroked three times: 10 wide for the outline,
    // then 7 in cream and 7 in dashes, leaving an edge of 1.5. Its circumference is about 94.2,
    // and eight lengths of 11.8 make 94.4, so four coloured bands fit almost exactly. A new radius
    // needs a new dash length.
    return (
      shadow(0.1, 0.1, 4.8, 2.8) +
      cut(0.1, 0.28, 0.06, hull, 0.12, main) +
      gable(0.3, 2.85, 0.06, 'M4 0L0 -66Q55 -72 110 -66L106 0Z', 0.12, main) +
      rod(`M${x} ${y - 30}V${y - 268}`, WOOD, 6) +
      piece(
        `M${x + 5} ${y - 262}C${x + 50} ${y - 220} ${x + 84} ${y - 160} ${x + 92} ${y - 104}Q${x + 46} ${y - 98} ${x + 5} ${y - 118}Z`,
        CREAM,
        {
          shade: 8,
          inside: stroke(
            `M${x} ${y - 222}Q${x + 40} ${y - 200} ${x + 90} ${y - 200}M${x} ${y - 176}Q${x + 50} ${y - 152} ${x + 100} ${y - 152}M${x} ${y - 132}Q${x + 50} ${y - 108} ${x + 100} ${y - 110}`,
            second === CREAM ? main : second,
            13,
          ),
        },
      ) +
      piece(`M${x - 3} ${y - 268}L${x - 34} ${y - 259}L${x - 3} ${y - 248}Z`, thread, { shade: 2 }) +
      bedding(
        0.42,
        0.34,
        4.2,
        2.36,
        0.66,
        { main: second, second: thread, thread: main },
        { weave: 'breton', second: main },
      ) +
      gable(4.72, 2.85, 0.06, 'M4 0L0 -66Q55 -74 110 -66L106 0Z', 0.12, main, {
        art:
          stroke('M2 -46Q55 -53 108 -46M4 -24Q55 -29 106 -24', dark(main, 0.3), 1.8) +
          at(55, -34, 1.2, piece(STAR, thread, { shade: 2, outline: 1.4 })),
      }) +
      cut(0.1, 2.94, 0.06, hull, 0.12, main, {
        art:
          stroke('M4 -44Q40 -24 96 -22T190 -44M10 -22Q50 -8 96 -7T186 -22', dark(main, 0.3), 1.8) +
          seam('M4 -58Q40 -38 96 -36T188 -58', light(main, 0.7)) +
          `<path d="${ellipse(96, -16, 15)}" fill="none" stroke="${line(CREAM)}" stroke-width="10"/><path d="${ellipse(96, -16, 15)}" fill="none" stroke="${CREAM}" stroke-width="7"/><path d="${ellipse(96, -16, 15)}" fill="none" stroke="${thread}" stroke-width="7" stroke-dasharray="11.8 11.8"/>`,
      })
    );
  },
};
