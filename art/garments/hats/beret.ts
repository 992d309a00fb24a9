/*
 * Draws the stalk first, so the felt covers its foot, and stitches a line along the lower edge.
 */
import { light, line } from '../../base/colours.ts';
import { felt, stitch } from '../../base/felt.ts';
import { rule } from '../../base/svg.ts';
import { type Design, sprite } from '../garment.ts';

/**
 * The lower edge drops from y -148 on the right to -124 on the left, which tilts the hat.
 */
const BERET =
  'M-128 -140C-160 -182 -110 -228 -20 -231C86 -234 140 -204 128 -148C120 -128 96 -136 60 -143C0 -153 -60 -145 -100 -124C-114 -118 -122 -128 -128 -140Z';

/** A soft beret, pulled to one side. */
export const beret: Design = (_cut, cloth) => [
  sprite(
    100,
    rule('M-16 -224Q-17 -235 -8 -234', line(cloth.main), 9) +
      felt(BERET, cloth, { shade: 12 }) +
      stitch('M-112 -140C-60 -164 40 -168 112 -150', light(cloth.main, 0.6), 2.4, '8 6'),
  ),
];
