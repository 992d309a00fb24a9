/*
 * Paints a shelf from back to front: wall, stripes, board, then the goods. A logo follows the
 * shirt and the mug it belongs to, as it would otherwise be covered.
 */
import { line } from '../base/colours.ts';
import { felt, stitch } from '../base/felt.ts';
import { at, fill, rule, type Svg } from '../base/svg.ts';
import { CREATURES } from '../creatures/creatures.ts';
import { book } from '../icons/book.ts';
import { logo } from '../scenes/logo.ts';

export const MERCH = { width: 320, height: 110 };

const WALL = '#F3C9A0';
const BOARD = '#C98F56';
const CHINA = '#FFF7E8';

/**
 * Ten stripes, 16 wide and 32 apart, fill the 320 of the wall; a wider MERCH needs more of them.
 */
const stripes = Array.from({ length: 10 }, (_, i) => `M${i * 32} 0h16v110h-16Z`).join('');
const shirt =
  felt('M-30 -34L-52 -26L-60 0L-42 6L-38 -2V38H38V-2L42 6L60 0L52 -26L30 -34Q0 -18 -30 -34Z', '#1F7A78', { shade: 7 }) +
  stitch('M-36 31H36', '#BFE3D8', 2.4);
/**
 * Drawn twice along the same path: 9 wide in the line colour, then 4.5 wide in china, which leaves
 * an edge of 2.25 on both sides.
 */
const handle = 'M24 -10C44 -14 44 14 24 12';
const mug =
  felt('M-24 -22H24V18Q24 28 14 28H-14Q-24 28 -24 18Z', CHINA, { shade: 6 }) +
  rule(handle, line(CHINA), 9) +
  rule(handle, CHINA, 4.5);

/** What a fan shop has, on its shelf: real things. */
export const merch: Svg =
  fill('M0 0H320V110H0Z', WALL) +
  fill(stripes, '#F7D3AE') +
  fill('M-4 90H324V114H-4Z', BOARD) +
  rule('M-4 90H324', line(BOARD), 2.4) +
  stitch('M0 97H320', '#F0CDA0', 1.8, '8 6') +
  at(66, 50, 0.88, shirt) +
  at(48, 42, 0.075, logo) +
  at(146, 62, 0.96, mug) +
  at(127, 58, 0.07, logo) +
  at(212, 56, 0.62, CREATURES.bobble) +
  at(254, 42, 0.76, book);
