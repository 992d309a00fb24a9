import { GOLD } from '../base/colours.ts';
import { stitch } from '../base/felt.ts';
import { DENIM, piece } from '../icons/felts.ts';

/** The last voucher leaves it. */
export const pocket =
  `<g transform="rotate(12 32 20)">${piece('M18 2H48V34H18Z', GOLD, { shade: 3 })}${stitch('M24 9H42', '#8A5A10', 3)}</g>` +
  piece('M6 20H58L55 48L32 61L9 48Z', DENIM, { shade: 6 }) +
  stitch('M11 27H53M13 46L32 56L51 46', '#F7D98A', 2.8, '5 4');
