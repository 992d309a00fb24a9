import { GOLD, INK, line } from '../base/colours.ts';
import { felt } from '../base/felt.ts';
import { rule, type Svg } from '../base/svg.ts';

const BODY = 'M8 30H44Q49 30 49 35V55Q49 61 43 61H9Q3 61 3 55V35Q3 30 8 30Z';
const OPEN = '#8FBF6A';

const shackle = (path: string, colour: string) => rule(path, line(colour), 11) + rule(path, '#D5DAE6', 5.5);

/** What hangs on a thing that a later level opens; the page writes that level on its body. 52 x 64. */
export const closedPadlock: Svg = shackle('M14 35V22C14 6 38 6 38 22V35', GOLD) + felt(BODY, GOLD, { shade: 4 });

/** What hangs on a thing that has just been opened. 52 x 64. */
export const openPadlock: Svg =
  `<g transform="rotate(-24 14 33)">${shackle('M14 35V22C14 6 38 6 38 22V26', OPEN)}</g>` +
  felt(BODY, OPEN, { shade: 4 }) +
  rule('M16 46L23 53L36 39', INK, 5.5);
