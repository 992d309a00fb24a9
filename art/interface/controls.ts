import { BLUE, line, OAT, TEAL } from '../base/colours.ts';
import { fill, rule, type Svg } from '../base/svg.ts';

/** At the end of a list that opens, 24 x 24. */
export const chevron: Svg = rule('M5 9L12 16L19 9', TEAL, 4);

/** The tick in a checked box, 26 x 26. */
export const tick: Svg = rule('M6 13.5L11 18.5L20 8', '#FFF', 4);

/** The cross that takes something off, 14 x 14. */
export const cross: Svg = rule('M3 3L11 11M11 3L3 11', '#C9402B', 3.2);

/** One hole in the edge of a film, 21 x 18. */
export const filmHole: Svg = `<rect x="5.5" y="5" width="10" height="8" rx="2.5" fill="${OAT}" stroke="${line(BLUE)}" stroke-width="1.2"/>`;

/** Hangs above a bubble and points at the button that opened it, 34 x 28. */
export const tap = (colour: string): Svg =>
  fill('M1 28L17 3L33 28Z', colour) + rule('M1 27L17 3L33 27', line('#FFF3DC'), 2.4);
