/*
 * Each motif is a function that takes a colour and returns a finished felt picture, so a design
 * picks the colour and then places the result with a shift and scale of its own.
 */
import { type Colour, dark } from '../base/colours.ts';
import { felt } from '../base/felt.ts';
import { rule, type Svg } from '../base/svg.ts';

/**
 * Gives the six motifs one outline and one shade; `inside` is empty by default, since the kite
 * alone draws on its cloth.
 */
const small = (path: string, colour: Colour, inside = '') => felt(path, colour, { outline: 2, shade: 3, inside });

/** Pictures sewn onto plain cloth, some 30 units wide around (0, 0). */
export const MOTIFS = {
  star: (colour: Colour): Svg => small('M0 -15L5 -5L16 -4L8 4L10 15L0 9L-10 15L-8 4L-16 -4L-5 -5Z', colour),
  sprout: (colour: Colour): Svg =>
    small(
      'M0 14C-2 4 -2 0 0 -2C-14 2 -18 -8 -16 -14C-6 -16 0 -12 0 -4C2 -14 10 -16 17 -13C17 -4 8 2 2 -1L3 14Z',
      colour,
    ),
  moon: (colour: Colour): Svg => small('M6 -15C-12 -14 -16 6 -4 13C4 17 12 13 15 7C4 8 -4 -2 6 -15Z', colour),
  bolt: (colour: Colour): Svg => small('M4 -17L-11 3L-1 3L-5 17L12 -4L2 -4Z', colour),
  kite: (colour: Colour): Svg =>
    small('M0 -17L13 -3L0 15L-13 -3Z', colour, rule('M0 -17V15M-13 -3H13', dark(colour, 0.4), 2)),
  cloud: (colour: Colour): Svg => small('M-14 8C-20 6 -18 -4 -10 -4C-8 -14 6 -14 8 -5C17 -6 18 7 11 8Z', colour),
};

export type Motif = keyof typeof MOTIFS;
