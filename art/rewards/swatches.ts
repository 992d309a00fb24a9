/*
 * Lays three pieces of patterned cloth over each other, each at its own slant, with later ones on
 * top.
 */
import type { Cloth } from '../base/cloths.ts';
import { GOLD, PLUM, TEAL } from '../base/colours.ts';
import { pinked } from '../base/patch.ts';
import { at, type Svg } from '../base/svg.ts';
import { CREAM, piece } from '../icons/felts.ts';

/**
 * Made 50 wide and shown at 0.6, so a piece ends up 30 wide and its outline of 4 becomes 2.4.
 */
const swatch = (cloth: Cloth): Svg => piece(pinked(50, 50, 5), cloth, { outline: 4 });

/** Three samples of printed cloth. */
export const swatches =
  at(4, 20, 0.6, swatch({ main: PLUM, second: '#F3D3E0', weave: 'dots' }), -14) +
  at(18, 8, 0.6, swatch({ main: GOLD, second: CREAM, weave: 'gingham' }), 4) +
  at(30, 24, 0.6, swatch({ main: TEAL, second: '#BFE3D8', weave: 'stripe' }), 14);
