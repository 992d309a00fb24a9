import { GOLD, line } from '../base/colours.ts';
import { at, rule } from '../base/svg.ts';
import { strap, WOOD } from './felts.ts';
import { media } from './media.ts';

/** A film under the looking glass. */
export const allfilms =
  media +
  at(
    25,
    25,
    0.6,
    rule('M40 40L55 55', line(WOOD), 15) +
      rule('M40 40L55 55', WOOD, 8) +
      `<circle cx="26" cy="26" r="20" fill="#D9F0EC"/>` +
      strap('M26 6a20 20 0 1 0 .1 0Z', GOLD, line(GOLD), 5.5),
  );
