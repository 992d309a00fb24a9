import { GOLD, line, OAT } from '../../base/colours.ts';
import { ellipse, rule } from '../../base/svg.ts';
import { GREEN, piece, RED } from '../felts.ts';
import { eyes, HEAD, pair } from './head.ts';

/** A parrot. */
export const exotic =
  piece('M24 12C22 2 34 0 34 8C38 0 46 4 41 12Z', RED, { shade: 2 }) +
  piece(HEAD, GREEN, { shade: 6 }) +
  pair(piece(ellipse(20, 30, 9), OAT, { shade: 1, outline: 2 })) +
  eyes(30) +
  piece('M23 38C24 32 40 32 41 38C42 48 36 56 32 56C28 56 22 48 23 38Z', GOLD, { shade: 4 }) +
  rule('M25 44Q32 47 39 44', line(GOLD), 2.2);
