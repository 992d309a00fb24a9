/*
 * Draws a striped sock whose cuff and toe are separate pieces laid over its ends.
 */
import { GOLD, PLUM } from '../base/colours.ts';
import { felt } from '../base/felt.ts';
import type { Svg } from '../base/svg.ts';
import { eyes, smile } from './parts.ts';

/**
 * The leg is 40 wide, from -22 to 18. The cuff goes 4 further on both sides and covers the top
 * edge at -44.
 */
const SOCK = 'M-22 -44H18V-4C18 6 42 2 44 20C44 36 30 40 14 40H-8C-20 40 -22 30 -22 18Z';
const TOE = 'M28 6C42 4 46 16 44 26C42 38 34 40 26 40C22 28 22 14 28 6Z';

/** The sock whose twin got lost. */
export const sock: Svg =
  felt(SOCK, { main: PLUM, second: GOLD, weave: 'stripe' }, { shade: 7 }) +
  felt('M-26 -46H22V-30H-26Z', '#FFF3DC', { shade: 3 }) +
  felt(TOE, GOLD, { shade: 3, outline: 2.4 }) +
  eyes(0, -14, 20) +
  smile(0, -1, PLUM, 6);
