import { dark } from '../../base/colours.ts';
import { cord } from '../../base/felt.ts';
import { rule } from '../../base/svg.ts';
import { type Design, knob } from '../garment.ts';
import { BRASS, CREAM } from '../tailor/cloth.ts';
import { pair, sole, soleEdge } from './pair.ts';

/** Round shoes with a strap, over white socks. */
export const maryJanes: Design = ({ ankle }, { main, second }) => [
  ...pair('M-12 -20H12L13 14H-14Z', { main: CREAM }, { over: rule('M-11 -19H11', second, 7) }),
  ...pair(
    `M-15 6C-8 18 6 18 14 13C26 8 37 16 36 ${ankle - 4}H-15C-19 20 -17 12 -15 6Z`,
    { main },
    {
      sole: soleEdge(ankle),
      over: cord('M-14 6Q0 4 15 12', main, 4.6, 8) + knob(10, 9, 3.2, BRASS) + sole(ankle, dark(main, 0.4), 6),
    },
  ),
];
