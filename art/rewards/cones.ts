/*
 * Draws one cone three times in different colours. They stand 17 apart but their feet are 22 wide,
 * so the middle one, joined on last, overlaps both neighbours.
 */
import { type Colour, dark, GOLD } from '../base/colours.ts';
import { at, rule, type Svg } from '../base/svg.ts';
import { piece, RED } from '../icons/felts.ts';

const CARD = '#D9A871';

/**
 * Centred on x 0, with its height already right for the grid.
 */
const cone = (colour: Colour): Svg =>
  piece('M-9 52H9L4 20H-4Z', colour, {
    shade: 4,
    inside: rule('M-12 46L12 42M-12 38L12 34M-12 30L12 26', dark(colour, 0.28), 2),
  }) +
  piece('M-4 20H4V13H-4Z', CARD, { shade: 1, outline: 2.4 }) +
  piece('M-11 51H11V57H-11Z', CARD, { shade: 1, outline: 2.4 });

/** Three cones of thread: colours to choose from. */
export const cones = at(15, 0, 1, cone(RED)) + at(49, 0, 1, cone('#3F9BA6')) + at(32, 0, 1, cone(GOLD));
