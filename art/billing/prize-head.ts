import { BLUE, type Colour, GOLD, OAT, PLUM, POPPY, TEAL } from '../base/colours.ts';
import { rays } from '../base/rays.ts';
import { at, fill, type Svg } from '../base/svg.ts';
import { button, snippet } from '../levels/confetti.ts';

type Notion = [x: number, y: number, colour: Colour, turn?: number];

/** Buttons and ends of thread that have fallen from a parcel. */
const notions = (list: Notion[], size: number): Svg =>
  list.map(([x, y, colour, turn], i) => at(x, y, size, (i % 2 ? snippet : button)(colour), turn)).join('');

/** Light and notions behind "This is yours now!", over gold. */
export const PRIZE_HEAD = { width: 360, height: 96 };
export const prizeHead: Svg =
  fill(rays(180, 58, 220, 16), '#F9D27E') +
  notions(
    [
      [40, 34, POPPY],
      [50, 64, TEAL, 30],
      [72, 30, OAT],
      [308, 66, PLUM, 20],
      [326, 44, BLUE],
      [290, 30, TEAL, -20],
    ],
    0.72,
  );

/** The ground on which something is shown that can be had for nothing. */
export const PRIZE_STAGE = { width: 320, height: 226 };
export const prizeStage: Svg =
  fill('M0 0H320V226H0Z', GOLD) +
  fill(rays(160, 136, 320, 16), '#F7C96A') +
  notions(
    [
      [36, 52, POPPY],
      [52, 138, TEAL, 20],
      [290, 62, PLUM],
      [272, 152, OAT, 40],
      [30, 182, BLUE],
      [66, 30, OAT, -20],
      [292, 194, TEAL],
    ],
    0.96,
  );
