/*
 * Sets two tilted bubbles on the grid, the second painted over the first where they overlap.
 */
import { type Colour, LEAF } from '../base/colours.ts';
import { at, mirrored, rule } from '../base/svg.ts';
import { DENIM, piece } from '../icons/felts.ts';

/**
 * Centred on 0, 0 so that it can be mirrored and turned in place.
 */
const bubble = (colour: Colour) =>
  piece('M-15 -13H15Q20 -13 20 -8V8Q20 13 15 13H2L-11 22L-8 13H-15Q-20 13 -20 8V-8Q-20 -13 -15 -13Z', colour, {
    shade: 4,
    outline: 2.6,
  });

/** Yes or no. */
export const choice =
  at(22, 23, 1, bubble(LEAF) + rule('M-8 1L-2 7L9 -5', '#FFF', 5), -7) +
  at(43, 42, 1, mirrored(bubble(DENIM)) + rule('M-6 -6L6 6M6 -6L-6 6', '#FFF', 5), 6);
