/*
 * Sets a tilted party hat and a balloon around the room icon, which is drawn first and so lies
 * behind both.
 */
import { GOLD, INK } from '../base/colours.ts';
import { at, ellipse, rule } from '../base/svg.ts';
import { CREAM, piece, RED } from '../icons/felts.ts';
import { room } from '../icons/room.ts';

/**
 * Drawn upright; the tilt comes later, around 24, 22 near the brim, so mostly the tip moves.
 */
const hat =
  piece('M12 24L24 -3L37 24Q24 29 12 24Z', GOLD, { shade: 4 }) +
  rule('M17 15L32 18M14 22L35 23', RED, 4) +
  piece(ellipse(24, -2, 5), CREAM, { shade: 1, outline: 2.6 });

/** Hat and balloon are there, and nobody came. */
export const party =
  at(4, 18, 0.74, room) +
  `<g transform="rotate(-14 24 22)">${hat}</g>` +
  at(52, 21, 1, piece(ellipse(0, 0, 9, 11), '#7FD6C8', { shade: 4 }) + rule('M0 11Q-5 22 2 32', INK, 2.4));
