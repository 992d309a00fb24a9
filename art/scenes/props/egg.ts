import type { Cloth } from '../../base/cloths.ts';
import { GOLD, INK } from '../../base/colours.ts';
import { felt, stitch } from '../../base/felt.ts';
import type { Svg } from '../../base/svg.ts';

const SHELL = 'M0 -78C24 -78 36 -46 36 -26C36 -6 20 2 0 2C-20 2 -36 -6 -36 -26C-36 -46 -24 -78 0 -78Z';

/** An egg sewn from two cloths. It stands on 0, 0 and is 80 high. */
export const egg = (cloth: Cloth): Svg =>
  `<ellipse cx="4" cy="1" rx="36" ry="6" fill="${INK}" opacity=".17"/>` +
  felt(SHELL, { thread: GOLD, ...cloth }, { shade: 8 }) +
  stitch('M-31 -40Q0 -30 31 -40M-33 -18Q0 -8 33 -18', '#FFFBE8', 2.6, '7 6');
