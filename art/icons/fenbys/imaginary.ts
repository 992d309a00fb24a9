/*
 * Builds a unicorn on the shared HEAD without beast, since the mane must lie over the head but
 * under the eyes. Ears and horn come first, so that the head hides their lower ends.
 */
import { GOLD, INK, OAT, PLUM } from '../../base/colours.ts';
import { rule } from '../../base/svg.ts';
import { piece, seam } from '../felts.ts';
import { eyes, HEAD, pair } from './head.ts';

/**
 * Both halves of the mane start at 32, 11 and share this look, so that they read as one.
 */
const lock = { shade: 3 };

/** A unicorn. */
export const imaginary =
  pair(piece('M12 24L8 7L24 14Z', OAT, { shade: 2 })) +
  piece('M32 1L38 20H26Z', GOLD, { shade: 2 }) +
  seam('M29 15L35 12M30 9L34 7') +
  piece(HEAD, OAT, { shade: 6 }) +
  piece('M32 11C22 9 10 14 7 30C14 32 20 26 22 20C26 22 31 18 32 11Z', PLUM, lock) +
  piece('M32 11C42 9 52 13 56 26C48 27 42 24 40 19C37 20 33 17 32 11Z', '#E98AA8', lock) +
  eyes(35) +
  rule('M27 46Q32 50 37 46', INK) +
  rule('M13 42h5M46 42h5', '#E98A8A', 3);
