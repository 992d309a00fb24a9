import { GOLD } from '../../base/colours.ts';
import { cord, felt } from '../../base/felt.ts';
import { type Design, knob, sprite } from '../garment.ts';

/** Drop earrings. */
export const drops: Design = (_cut, { main, second }) => [
  sprite(
    100,
    cord('M-99 -43v8', GOLD, 2.2, 4.6) +
      knob(-99, -31, 4.6, main) +
      felt('M-105 -25H-93L-96 -10L-99 -6L-102 -10Z', second, { outline: 2.2, shade: 2 }),
  ),
];
