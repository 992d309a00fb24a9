/*
 * Draws everything in one front sprite: the faded sides first, then the felt spikes, which cover
 * what lies beneath them.
 */
import { felt } from '../../base/felt.ts';
import { rule } from '../../base/svg.ts';
import { type Design, sprite } from '../garment.ts';
import { strandOf } from './locks.ts';
import { faded } from './shaved.ts';

const SPIKES =
  'M-70 -126C-80 -146 -80 -166 -74 -182L-58 -178L-54 -206L-34 -196L-22 -224L0 -206L18 -226L34 -206L58 -216L62 -194L84 -196C94 -174 92 -148 86 -130C54 -146 -24 -150 -70 -126Z';

/** Spikes along the middle, the sides cut short. */
export const fauxHawk: Design = (_cut, { main }) => {
  // Strands start near the base and stop short of the four middle tips, such as (-18, -194) below
  // the tip at (-22, -224).
  const strands = rule('M-46 -146L-50 -180M-14 -152L-18 -194M18 -152L20 -196M50 -148L54 -186', strandOf(main), 3);
  return [sprite(100, faded(main) + felt(SPIKES, main, { outline: 3.3, shade: 7, rim: 0, inside: strands }))];
};
