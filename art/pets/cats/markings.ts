/*
 * Holds the markings that several cats share, in the coordinates of the sitting figure, ready to
 * be put into its settings.
 */
import { type Colour, line } from '../../base/colours.ts';
import { rule, type Svg } from '../../base/svg.ts';

/**
 * Each whisker starts at a fixed point and runs on by a relative step, so moving the start moves
 * the whole whisker.
 */
export const whiskers = (fur: Colour): Svg =>
  rule('M-52 -134l-32 3M-50 -125l-28 10M102 -134l30 3M100 -125l26 10', line(fur), 2.8);

/** Stripes on head, body and thigh. */
export const tiger = (colour: Colour, width: number) => ({
  mask: rule(
    'M4 -246V-214M18 -248V-206M32 -246V-214M-86 -182L-56 -178M-86 -164L-58 -162M122 -182L94 -178M122 -164L94 -162',
    colour,
    width,
  ),
  coat: rule('M-84 -92L-46 -84M-88 -70L-50 -64M-70 -112L-36 -102', colour, width),
  thigh: rule('M-78 -40L-54 -34M-78 -22L-56 -18', colour, width),
});
