/*
 * Draws a couch around a corner, with two backs, three seats and an arm at one end.
 */
import { INK } from '../../base/colours.ts';
import { fill } from '../../base/svg.ts';
import type { Furnishing } from '../furnishing.ts';
import { block, leg } from '../joinery/boxes.ts';
import { cushion } from '../joinery/cushions.ts';
import { soft, spot } from '../joinery/space.ts';

/** Everybody fits, and nobody sits at the edge. */
export const cornerCouch: Furnishing = {
  cells: [4, 4],
  // The shadow follows the six corners of the L, as a rectangle would darken the open quarter from
  // 2, 2 to 4, 4. The third cushion is set aside because it leans on the back along y. The arm
  // comes last, as it overlaps the seat, which ends at 3.48 where the arm starts at 3.42.
  draw: ({ main, second, thread }) =>
    fill(soft([spot(0, 0), spot(4, 0), spot(4, 2), spot(2, 2), spot(2, 4), spot(0, 4)], 14), INK, 0.15) +
    leg(3.8, 0.2, 0.3) +
    leg(3.8, 1.8, 0.3) +
    leg(1.8, 3.8, 0.3) +
    leg(0.2, 3.8, 0.3) +
    block(0.05, 0.05, 3.9, 0.58, 0.2, 2.3, main, { radius: 14 }) +
    block(0.05, 0.05, 0.58, 3.9, 0.2, 2.3, main, { radius: 14 }) +
    block(0.6, 0.58, 1.4, 1.4, 0.2, 1.1, main, { radius: 8, thread }) +
    block(1.98, 0.58, 1.5, 1.36, 0.2, 1.1, main, { radius: 9, thread }) +
    block(0.58, 1.98, 1.36, 1.96, 0.2, 1.1, main, { radius: 9, thread }) +
    cushion(1, 0.85, 1.66, { main: second, weave: 'cross', second: thread }, { turn: -4 }) +
    cushion(2.6, 0.82, 1.68, thread, { turn: 8 }) +
    cushion(0.86, 2.6, 1.68, { main: second, weave: 'stripe', second: thread }, { isAside: true, turn: -6 }) +
    block(3.42, 0.45, 0.53, 1.5, 0.2, 1.62, main, { radius: 13 }),
};
