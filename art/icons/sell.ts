import { GOLD, line, OAT, POPPY } from '../base/colours.ts';
import { at, ellipse, rule } from '../base/svg.ts';
import { diamond } from './diamond.ts';
import { piece } from './felts.ts';

/** A price tag on its thread. */
export const sell =
  rule('M46 17C60 22 62 6 54 4', POPPY, 3.4) +
  piece('M26 8H52Q56 8 56 12V38L34 60Q31 62 28 60L5 36Q3 33 5 30Z', GOLD) +
  `<path d="${ellipse(46, 18, 4.5)}" fill="${OAT}" stroke="${line(GOLD)}" stroke-width="2.6"/>` +
  at(13, 20, 0.46, diamond);

/** The same, to be taken off. */
export const unsell =
  sell + piece(ellipse(47, 47, 15), POPPY, { shade: 3, outline: 2.8 }) + rule('M41 41L53 53M53 41L41 53', '#FFFFFF', 5);
