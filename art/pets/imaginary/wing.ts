import type { Colour } from '../../base/colours.ts';
import { felt, stitch } from '../../base/felt.ts';
import type { Svg } from '../../base/svg.ts';
import { THREAD } from '../parts/pieces.ts';

/** A large felt wing for behind the back, sewn along its ribs. */
export const wing = (path: string, colour: Colour, ribs: string): Svg =>
  felt(path, colour, { shade: 10 }) + stitch(ribs, THREAD, 2.8, '7 6');
