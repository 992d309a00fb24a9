/*
 * Draws a felt bone with three dots in a darker shade of its own dough. It is centred on the
 * origin, so users must move it into place.
 */
import { dark } from '../base/colours.ts';
import { ellipse, fill } from '../base/svg.ts';
import { piece } from '../icons/felts.ts';

const DOUGH = '#D9A15E';

/** A pet's treat: a bone of biscuit, lying around 0, 0. */
export const biscuit =
  piece(
    'M-14 -7C-16 -18 -30 -16 -28 -5C-34 2 -28 14 -18 10C-16 8 -14 7 -12 7H12C14 7 16 8 18 10C28 14 34 2 28 -5C30 -16 16 -18 14 -7Z',
    DOUGH,
    { shade: 4 },
  ) + fill(ellipse(-9, 0, 2) + ellipse(1, 1, 2) + ellipse(11, 0, 2), dark(DOUGH, 0.35));
