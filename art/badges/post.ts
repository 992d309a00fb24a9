import { line } from '../base/colours.ts';
import { at, rule } from '../base/svg.ts';
import { bobble } from '../creatures/bobble.ts';
import { CREAM, piece } from '../icons/felts.ts';

/** A creature in an envelope. */
export const post =
  at(32, 22, 0.62, bobble) +
  piece('M3 26L32 46L61 26V56Q61 60 57 60H7Q3 60 3 56Z', CREAM) +
  rule('M5 58L25 41M59 58L39 41', line(CREAM), 2.8);
