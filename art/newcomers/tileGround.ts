import { type Colour, light } from '../base/colours.ts';
import { stitch } from '../base/felt.ts';
import { patch } from '../base/patch.ts';
import { fill, type Svg } from '../base/svg.ts';

/** The plain ground on which a piece of clothing is shown: a pale patch, sewn on. */
export const TILE = { width: 124, height: 124 };

/** In the order in which ids of items choose them. */
export const TILE_COLOURS: Colour[] = ['#99DEE3', '#A7C539', '#EEA320', '#FFD766'];

export const tileGround = (colour: Colour): Svg =>
  fill(patch(TILE.width, TILE.height, 14, 2), light(colour, 0.72)) +
  stitch(patch(TILE.width, TILE.height, 11, 7), light(colour, 0.3), 1.8, '6 5');
