/*
 * Hangs a row of cloth flags on a drooping cord between two points. Cord and flags compute the
 * same curve separately, so a change to the sag's formula in one must be matched in the other.
 */
import type { Cloth } from '../../base/cloths.ts';
import { BLUE, GOLD, line, mix, OAT, PLUM, TEAL } from '../../base/colours.ts';
import { felt } from '../../base/felt.ts';
import { at, rule, type Svg } from '../../base/svg.ts';
import { RED, THREAD } from '../materials.ts';

/** Where a line of flags begins and ends. */
export type Line = [x0: number, y0: number, x1: number, y1: number];

const FLAGS: Cloth[] = [
  { main: RED, weave: 'dots' },
  { main: THREAD },
  { main: TEAL, weave: 'stripe' },
  { main: GOLD },
  { main: PLUM, weave: 'dots' },
  { main: THREAD },
  { main: BLUE, weave: 'gingham' },
];

/** Flags on a cord that hangs a little between its ends. */
export function bunting([x0, y0, x1, y1]: Line): Svg {
  const [width, rise] = [x1 - x0, y1 - y0];
  const sag = width * 0.13;
  // One flag for about every 62 units: a width of 620 gives 10, and one below 31 leaves a bare
  // cord.
  const count = Math.round(width / 62);
  const flags = Array.from({ length: count }, (_, i) => {
    const t = (i + 0.5) / count;
    const turn = (Math.atan2(rise + sag * 4 * (1 - 2 * t), width) * 180) / Math.PI;
    const cloth = FLAGS[i % FLAGS.length]!;
    const flag = felt('M-19 0H19L0 44Z', { second: mix(cloth.main, OAT, 0.5), ...cloth }, { shade: 5, outline: 2.6 });
    return at(x0 + width * t, y0 + rise * t + sag * 4 * t * (1 - t), 0.85, flag, turn);
  });
  // A quadratic curve goes only halfway towards its control point, so twice the sag here drops the
  // middle by one sag, as for the flags.
  const cord = `M${x0} ${y0}Q${x0 + width / 2} ${y0 + rise / 2 + sag * 2} ${x1} ${y1}`;
  return rule(cord, line(OAT), 3.4) + flags.join('');
}
