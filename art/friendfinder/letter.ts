import { INK, line, OAT, POPPY } from '../base/colours.ts';
import { felt, stitch } from '../base/felt.ts';
import { at, ellipse, fill, rule, type Svg } from '../base/svg.ts';

export const LETTER = { width: 150, height: 116 };

const holes = [-7, 7].flatMap((x) => [-7, 7].map((y) => fill(ellipse(x, y, 4), INK))).join('');

/** What was written goes to those who build schools: a letter under a button. */
export const letter: Svg =
  felt('M6 20H144V108H6Z', '#FFFDF6', { shade: 6, outline: 2.8 }) +
  rule('M8 22L75 72L142 22M8 106L56 60M142 106L94 60', line(OAT), 2.6) +
  stitch('M14 28L75 78L136 28', POPPY, 2.2, '7 6') +
  at(75, 62, 0.5, felt(ellipse(0, 0, 28), POPPY, { shade: 6 }) + holes);
