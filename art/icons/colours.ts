/*
 * Draws three cones with one function, the middle one last so that it stands in front of the
 * others.
 */
import { type Colour, dark, GOLD } from '../base/colours.ts';
import { at, rule } from '../base/svg.ts';
import { piece, RED } from './felts.ts';

/**
 * The cone is drawn around x 0 and is 24 wide at its foot. The cones stand 17 apart, so neighbours
 * overlap by 7.
 */
const cone = (x: number, colour: Colour) =>
  at(
    x,
    0,
    1,
    piece('M-10 52H10L5 18H-5Z', colour, {
      shade: 4,
      inside: rule('M-12 46L12 42M-12 37L12 33M-12 28L12 24', dark(colour, 0.28), 2.4),
    }) + piece('M-12 51H12V58H-12Z', '#D9A871', { shade: 1, outline: 2.4 }),
  );

/** Three cones of thread: the colours of one's own pages. */
export const colours = cone(15, RED) + cone(49, '#3F9BA6') + cone(32, GOLD);
