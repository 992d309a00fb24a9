import { GOLD, POPPY } from '../base/colours.ts';
import { stitch } from '../base/felt.ts';
import { rule } from '../base/svg.ts';
import { piece, THREAD } from '../icons/felts.ts';

/** An egg that has just been opened. */
export const shell =
  piece('M8 38L16 31L24 39L32 31L40 39L48 31L56 38C56 52 46 61 32 61C18 61 8 52 8 38Z', GOLD, { shade: 6 }) +
  stitch('M15 49Q32 56 49 49', THREAD, 2.8) +
  `<g transform="rotate(16 40 18)">${piece('M12 26C14 10 24 1 33 1C43 1 51 12 52 26L44 20L36 28L28 20L20 28Z', GOLD)}</g>` +
  rule('M7 22L2 16M57 26L63 22M14 12L11 5', POPPY, 4.5);
