import { dark, line } from '../base/colours.ts';
import { felt, stitch } from '../base/felt.ts';
import { at, rule, type Svg } from '../base/svg.ts';
import { tailorbird } from '../creatures/tailorbird.ts';

const WOOD = '#D9A871';
const THREAD = '#E4573D';
const turns = Array.from({ length: 7 }, (_, i) => `M${10 * i - 30} -4V20`).join('');

/** Kivo sits on a spool at the end of a rope, with his feet at 0, 0. */
export const swing = (rope: number): Svg =>
  rule(`M0 ${-rope}V-6`, line(WOOD), 9) +
  stitch(`M0 ${-rope}V-6`, '#E9C79A', 4.5, '9 5') +
  at(-4, 0, 1, tailorbird) +
  felt('M-58 -4H58Q66 -4 66 8Q66 20 58 20H-58Q-66 20 -66 8Q-66 -4 -58 -4Z', WOOD, { shade: 4 }) +
  felt('M-40 -1H40V17H-40Z', THREAD, { shade: 3, outline: 2.4, inside: rule(turns, dark(THREAD, 0.25), 2) });
