/*
 * Draws feet, fleece, curls, ears and face from back to front. Because the face is dark, the eyes
 * of radius 5.4 lie on pale discs of 7.4, and the mouth is a pale line of its own instead of the
 * shared smile.
 */
import { OAT } from '../base/colours.ts';
import { felt } from '../base/felt.ts';
import { ellipse, fill, rule, type Svg } from '../base/svg.ts';
import { eyes, feet } from './parts.ts';

const FACE = '#6B4A3A';
const FLEECE =
  'M-30 28C-48 26 -48 4 -36 0C-44 -18 -24 -32 -12 -24C-4 -42 22 -38 22 -22C40 -26 48 -4 36 4C48 14 36 32 22 28C12 38 -14 38 -30 28Z';
const CURLS = 'M-30 14q-6 -8 3 -10M-14 -16q2 -9 10 -5M20 -12q9 -4 11 5M28 18q8 -2 5 -9';

/** A tuft of wool that is still half a sheep. */
export const tuft: Svg =
  feet(36, FACE) +
  felt(FLEECE, OAT, { shade: 8 }) +
  `<g opacity=".6">${rule(CURLS, '#C9A98A', 2.2)}</g>` +
  felt('M-18 -6C-30 -8 -32 6 -24 8ZM22 -6C34 -8 36 6 28 8Z', FACE, { shade: 2, outline: 2.2 }) +
  felt(ellipse(2, 4, 21, 18), FACE, { shade: 4, outline: 2.4 }) +
  fill(ellipse(-6, 1, 7.4) + ellipse(10, 1, 7.4), OAT) +
  eyes(2, 2, 15, 5.4) +
  rule('M-3 13q5 4 10 0', OAT);
