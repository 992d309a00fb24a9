/*
 * Draws a play carpet with roads, houses, trees and cars. The roads are art of the ground, and
 * everything that stands or drives on them goes into `over`, so it is painted later. Houses, trees
 * and cars are small helpers that draw around the origin and are then placed with `at`.
 */
import { type Colour, line } from '../../base/colours.ts';
import { stitch } from '../../base/felt.ts';
import { at, ellipse, fill } from '../../base/svg.ts';
import type { Furnishing } from '../furnishing.ts';
import { CREAM, GREEN, seam, stroke } from '../joinery/felt.ts';
import { rounded } from '../joinery/fronts.ts';
import { cloth, lay, towardsUs } from './parts.ts';

/** A town for cars as long as a thumb. */
export const toyTown: Furnishing = {
  cells: [5, 4],
  suits: [1, 2, 3, 5, 8, 10],
  draw: ({ main, second, thread }) => {
    // One path holds the ring road and both cross streets, because it is painted three times: 19
    // wide as a dark border, 16 wide as the surface, which leaves 1.5 of border on each side, and
    // last as the dashed middle line.
    const road = 'M30 40Q30 26 44 26H150Q168 26 168 44V112Q168 130 150 130H48Q30 130 30 112ZM30 82H168M104 26V82';
    // Turned by `towardsUs`, so that the house looks upright on the screen although the carpet
    // lies flat.
    const house = (x: number, y: number, wall: Colour, roof: Colour) =>
      at(
        x,
        y,
        1,
        cloth('M-10 10V-4H10V10Z', wall, { shade: 2, outline: 1.3 }) +
          cloth('M-14 -3L0 -15L14 -3Z', roof, { shade: 2, outline: 1.3 }) +
          fill('M-3 10V3H3V10Z', line(roof)),
        towardsUs,
      );
    // The trunk comes first, and the crown hides its upper end.
    const tree = (x: number, y: number) =>
      at(
        x,
        y,
        1,
        stroke('M0 8V0', '#8A5535', 3) + cloth(ellipse(0, -5, 8), GREEN, { shade: 2, outline: 1.3 }),
        towardsUs,
      );
    // Cars lie flat and follow the road, so they take their own turn: 0 along x, 90 on the side
    // street at x 168. A moved car needs the turn of its new road.
    const car = (x: number, y: number, colour: Colour, turn: number) =>
      at(
        x,
        y,
        1,
        cloth(rounded(-11, -6, 22, 12, 4), colour, { shade: 2, outline: 1.5 }) +
          fill(rounded(-6, -4, 4, 8, 1.5) + rounded(2, -4, 5, 8, 1.5), line(colour)),
        turn,
      );
    return lay(
      rounded(4, 4, 191, 151, 14),
      main,
      stroke(road, line(main), 19) + stroke(road, '#8D8798', 16) + stitch(road, CREAM, 1.6, '6 6'),
      {
        over:
          cloth('M120 50Q124 42 136 46Q150 42 152 54Q152 68 138 66Q122 68 120 50Z', '#6FBFC4', { outline: 1.3 }) +
          tree(50, 50) +
          house(72, 60, second, thread) +
          house(66, 108, thread, second) +
          tree(92, 108) +
          house(120, 108, second, thread) +
          tree(146, 106) +
          tree(180, 24) +
          tree(20, 136) +
          tree(180, 136) +
          car(74, 84, second, 0) +
          car(126, 24, thread, 0) +
          car(168, 74, second, 90) +
          car(70, 130, thread, 0) +
          seam(rounded(8, 8, 183, 143, 11), thread),
      },
    );
  },
};
