import { GOLD, line, POPPY } from '../base/colours.ts';
import { stitch } from '../base/felt.ts';
import { at, ellipse, rule } from '../base/svg.ts';
import { CREAM, piece } from '../icons/felts.ts';

/** A key with a label. */
export const key =
  `<g transform="rotate(42 32 32)">${
    piece('M28 24H36V62H28ZM36 46H45V52H36ZM36 55H43V61H36Z', GOLD, { shade: 2 }) +
    piece(
      'M32 -2C42 -2 48 5 48 13C48 22 41 28 32 28C23 28 16 22 16 13C16 5 22 -2 32 -2ZM32 8A5.5 5.5 0 1 0 32.1 8Z',
      GOLD,
      { shade: 4 },
    ) +
    stitch(ellipse(32, 13, 11), CREAM, 1.6, '4 3.5')
  }</g>` +
  rule('M47 20C58 22 60 34 53 38', line(POPPY), 3.6) +
  at(
    51,
    46,
    0.62,
    piece('M-13 -11L0 -17L13 -11V15H-13Z', POPPY, { shade: 4, outline: 4 }) +
      stitch('M-7 -1H7M-7 7H7', '#FFF', 2.8, '5 3.5'),
  );
