/*
 * Draws a shaggy head in layers: hair behind, the face on it, then a parted fringe over the face.
 * The eyes follow the fringe so that no hair covers them. The bow is drawn around 0, 0 and then
 * moved and enlarged.
 */
import { INK } from '../base/colours.ts';
import { at, ellipse, fill, rule } from '../base/svg.ts';
import { piece } from '../icons/felts.ts';

const HAIR = '#C8673A';

/** Somebody who is mostly hair. */
export const mop =
  piece('M32 5C50 3 60 18 57 32C64 44 60 60 50 58C40 63 24 63 14 58C4 60 0 44 7 32C4 18 14 3 32 5Z', HAIR, {
    shade: 6,
  }) +
  piece('M16 34C16 27 48 27 48 34V44C48 56 16 56 16 44Z', '#FBDCC4', { shade: 2, outline: 2.6 }) +
  piece('M32 12C18 14 10 24 12 40C20 38 28 32 32 24C36 32 44 38 52 40C54 24 46 14 32 12Z', HAIR, {
    shade: 0,
    outline: 2.6,
  }) +
  fill(ellipse(24, 42, 3.6, 4.4) + ellipse(40, 42, 3.6, 4.4), INK) +
  rule('M28 48Q32 52 36 48', INK, 2.6) +
  at(
    32,
    9,
    1.15,
    piece('M0 0C-6 -8 -16 -7 -15 1C-15 8 -6 7 0 0C6 7 15 8 15 1C16 -7 6 -8 0 0Z', '#3F9BA6', { shade: 2 }),
  );
