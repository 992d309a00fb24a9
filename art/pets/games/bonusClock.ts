import { line, POPPY, TEAL } from '../../base/colours.ts';
import { felt } from '../../base/felt.ts';
import { ellipse, rule } from '../../base/svg.ts';

const BELLS = 'M48 20L34 8M102 20L116 8';

/** An alarm clock, 150 wide, whose empty face has room for the time that a player wins. */
export const bonusClock =
  rule(BELLS, line(POPPY), 13) +
  rule(BELLS, POPPY, 7) +
  felt(ellipse(75, 66, 52), TEAL, { shade: 10, outline: 3.4 }) +
  felt(ellipse(75, 66, 39), '#FFFDF6', { shade: 5, outline: 3 });
