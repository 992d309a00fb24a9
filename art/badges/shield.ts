import { ellipse, rule } from '../base/svg.ts';
import { piece } from '../icons/felts.ts';

/** An address keeps the account safe. */
export const shield =
  piece('M32 3L58 11C59 34 52 52 32 61C12 52 5 34 6 11Z', '#2F8C86', { shade: 6 }) +
  rule(ellipse(32, 30, 6), '#FFF', 4.4) +
  rule('M38 23V33Q39 38 43 35Q47 30 45 24Q41 15 32 15Q18 16 17 30Q18 44 32 45Q37 45 40 43', '#FFF', 4.4);
