import { stitch } from '../base/felt.ts';
import { ellipse, rule } from '../base/svg.ts';
import { piece, RED } from '../icons/felts.ts';

/** A ball of wool to play with, its end trailing off. */
export const ball =
  rule('M14 46C2 54 8 62 18 59C24 57 26 60 30 61', RED, 3.4) +
  piece(ellipse(28, 30, 22), RED, { shade: 7 }) +
  stitch('M10 22Q28 36 46 22M8 34Q28 50 48 36M20 10Q34 30 24 50', '#F6B7A0', 2.4, '20 3');
