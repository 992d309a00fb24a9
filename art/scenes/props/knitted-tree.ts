import { type Colour, INK, light, OAT } from '../../base/colours.ts';
import { felt } from '../../base/felt.ts';
import { ellipse, type Svg } from '../../base/svg.ts';

const TIERS =
  'M0 -132C10 -112 22 -100 30 -88L20 -86C30 -70 42 -58 50 -46L36 -44C46 -32 56 -22 60 -10H-60C-56 -22 -46 -32 -36 -44L-50 -46C-42 -58 -30 -70 -20 -86L-30 -88C-22 -100 -10 -112 0 -132Z';

/** A knitted fir with a bobble on top. It stands on 0, 0 and is 146 high. */
export const knittedTree = (colour: Colour): Svg =>
  `<ellipse cx="4" cy="1" rx="46" ry="7" fill="${INK}" opacity=".17"/>` +
  felt('M-8 -14H8V2H-8Z', '#A8744A', { shade: 2 }) +
  felt(TIERS, { main: colour, second: light(colour, 0.5), weave: 'knit' }) +
  felt(ellipse(0, -134, 12), OAT, { shade: 3 });
