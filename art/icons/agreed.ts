import { LEAF } from '../base/colours.ts';
import { at, ellipse, rule } from '../base/svg.ts';
import { piece } from './felts.ts';
import { pals } from './pals.ts';

/** Everybody said yes. */
export const agreed =
  at(0, -3, 0.94, pals) +
  piece(ellipse(47, 47, 14), LEAF, { shade: 3, outline: 2.6 }) +
  rule('M41 47L45.5 52L54 40', '#FFF', 4.2);
