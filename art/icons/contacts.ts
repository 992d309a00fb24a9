import { INK, LEAF } from '../base/colours.ts';
import { ellipse, fill } from '../base/svg.ts';
import { piece } from './felts.ts';

/** Eyes of another colour. */
export const contacts =
  piece(ellipse(32, 34, 26, 24), '#CDE9F2') +
  piece(ellipse(32, 34, 15, 14), LEAF, { shade: 3 }) +
  fill(ellipse(32, 34, 6), INK) +
  fill(ellipse(26, 27, 4), '#FFFFFF');
