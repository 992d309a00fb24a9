/*
 * Holds a looking glass over pals; the lens is painted last, so that it hides the inner end of the
 * handle.
 */
import { INK } from '../base/colours.ts';
import { at, rule } from '../base/svg.ts';
import { pals } from './pals.ts';

export const finder =
  at(-2, 2, 0.86, pals) +
  rule('M52 51L59 58', INK, 7) +
  `<circle cx="46" cy="45" r="10" fill="#DDF0EC" stroke="${INK}" stroke-width="4.5"/>`;
