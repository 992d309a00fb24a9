import { GOLD, line } from '../base/colours.ts';
import { stitch } from '../base/felt.ts';
import { rule, type Svg } from '../base/svg.ts';

/** Of the shop bag that opens with what is new. */
export const HANDLE = { width: 210, height: 84 };

const arch = 'M13 90C13 -12 197 -12 197 90';
export const handle: Svg = rule(arch, line(GOLD), 18) + rule(arch, GOLD, 12) + stitch(arch, '#FFF3C8', 1.8, '6 5');
