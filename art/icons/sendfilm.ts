/*
 * Adds a gold disc with an upward arrow to the lower right of the film icon.
 */
import { GOLD, INK } from '../base/colours.ts';
import { ellipse, rule } from '../base/svg.ts';
import { piece } from './felts.ts';
import { media } from './media.ts';

export const sendfilm =
  media + piece(ellipse(46, 46, 15), GOLD, { shade: 3 }) + rule('M46 54V39M39 46L46 38L53 46', INK, 4.5);
