/*
 * Draws an upright pencil, turns it 45 degrees and shrinks it to .87; the shift of (4, 5) then
 * brings the centre, now at 27.84, back to about 32.
 */
import { DAWN, GOLD, INK } from '../base/colours.ts';
import { fill } from '../base/svg.ts';
import { piece, RED } from './felts.ts';

export const pencil = `<g transform="translate(4 5) scale(.87) rotate(45 32 32)">${
  piece('M22 4H42V46L32 64L22 46Z', GOLD, { shade: 4 }) +
  piece('M22 46H42L32 64Z', DAWN, { shade: 0, outline: 2.6 }) +
  piece('M22 -2H42V9H22Z', RED, { shade: 2 }) +
  fill('M29 58L32 64L35 58Z', INK)
}</g>`;
