/*
 * Draws a checked scrap with a line of stitches along three sides, and a face on top.
 */
import { felt, stitch } from '../base/felt.ts';
import type { Svg } from '../base/svg.ts';
import { eyes, smile } from './parts.ts';

const CLOTH = '#3F78B0';
/**
 * The top and sides are curved, while the bottom edge zigzags in six straight strokes like cloth
 * cut with pinking shears.
 */
const SWATCH =
  'M-34 -38C-12 -34 12 -34 34 -38C30 -14 32 10 36 34L24 26L12 36L0 27L-12 36L-24 26L-36 34C-32 10 -30 -14 -34 -38Z';

/** A scrap of gingham that flies where it likes. */
export const patch: Svg =
  felt(SWATCH, { main: CLOTH, second: '#FFF3DC', weave: 'gingham' }, { shade: 8 }) +
  stitch('M-26 18C-25 2 -25 -12 -27 -31C-10 -28 10 -28 27 -31C25 -12 25 2 27 18', '#FFF3DC', 2.4) +
  eyes(0, -8) +
  smile(0, 6, CLOTH);
