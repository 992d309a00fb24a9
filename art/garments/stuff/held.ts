import { at, type Svg } from '../../base/svg.ts';
import { type Sprite, sprite } from '../garment.ts';

/** Something held between thumb and fingers of the near hand. It leans forward, which suits every pose. */
export const held = (art: Svg): Sprite[] => [sprite(160, at(9, 13, 1, art, 38))];
