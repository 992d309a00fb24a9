import { GOLD, line, POPPY, TEAL } from '../base/colours.ts';
import { piece, strap } from './felts.ts';

/** A horn that is crossed out. */
export const noads =
  piece('M8 24L40 10V50L8 38Z', GOLD, { shade: 4 }) +
  piece('M40 8H47V52H40Z', TEAL, { shade: 2, outline: 2.6 }) +
  piece('M14 40L25 44L27 56H18Z', TEAL, { shade: 2, outline: 2.6 }) +
  strap('M8 8L56 56', POPPY, line(POPPY), 5.5);
