import { light, line } from '../../base/colours.ts';
import { felt, stitch } from '../../base/felt.ts';
import { rule } from '../../base/svg.ts';
import { type Design, sprite } from '../garment.ts';

const BERET =
  'M-128 -140C-160 -190 -110 -246 -20 -250C70 -254 130 -210 124 -150C120 -128 96 -136 60 -144C0 -156 -60 -146 -100 -124C-114 -118 -122 -128 -128 -140Z';

/** A soft beret, pulled to one side. */
export const beret: Design = (_cut, cloth) => [
  sprite(
    100,
    rule('M-12 -248C-16 -262 -8 -270 -2 -268', line(cloth.main), 9) +
      felt(BERET, cloth, { shade: 12 }) +
      stitch('M-112 -140C-60 -164 40 -168 112 -150', light(cloth.main, 0.6), 2.4, '8 6'),
  ),
];
