import { LEAF } from '../base/colours.ts';
import { rule } from '../base/svg.ts';
import { CREAM, piece } from '../icons/felts.ts';

/** The rules, read to their end. */
export const scroll =
  piece('M14 8H50V54H14Z', CREAM) +
  piece('M10 4H54Q60 9 54 14H10Q4 9 10 4ZM10 50H54Q60 55 54 60H10Q4 55 10 50Z', '#D9A871', { shade: 3 }) +
  rule('M20 32L29 41L45 23', LEAF, 7.5);
