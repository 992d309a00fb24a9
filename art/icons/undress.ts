import { TEAL } from '../base/colours.ts';
import { at, ellipse, rule } from '../base/svg.ts';
import { piece } from './felts.ts';
import { tops } from './tops.ts';

/** What was put on comes off again. */
export const undress =
  at(-3, -3, 0.86, tops) +
  piece(ellipse(45, 45, 15), TEAL, { shade: 3 }) +
  rule('M38 43H49Q54 43 54 49M38 43L43 38M38 43L43 48', '#FFFFFF', 4.4);
