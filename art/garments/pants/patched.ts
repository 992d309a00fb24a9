/*
 * Makes loose denim trousers with two patches on the thigh and two on the shin; two of the four
 * take colours from `cloth`, the others bring fixed ones.
 */
import type { Cloth } from '../../base/cloths.ts';
import { felt, stitch } from '../../base/felt.ts';
import { at } from '../../base/svg.ts';
import type { Design } from '../garment.ts';
import { CREAM, ribbed } from '../tailor/cloth.ts';
import { trousers } from '../tailor/trousers.ts';

/**
 * `width` and `height` are half sizes: 11 and 11 give a square of 22 by 22 around (0, 0). The
 * stitches run along its very edge, in place of an outline.
 */
function mend(x: number, y: number, width: number, height: number, cloth: Cloth, turn: number) {
  const square = `M${-width} ${-height}H${width}V${height}H${-width}Z`;
  return at(x, y, 1, felt(square, cloth, { outline: 0, shade: 3 }) + stitch(square, CREAM, 2.4, '4 4'), turn);
}

/** Wide trousers mended with patches of every cloth in the basket. */
export const patched: Design = (cut, cloth) => {
  const { main, thread } = cloth;
  return trousers(cut, ribbed(cloth, 'denim'), {
    length: 1.87,
    ease: 6,
    knee: 7,
    hem: 12,
    onThigh:
      mend(-6, 34, 11, 11, { main: '#D9482F', second: CREAM, weave: 'gingham' }, -8) +
      mend(9, 62, 9, 10, { main: thread, second: main, weave: 'dots' }, 10),
    onShin:
      mend(-6, 28, 12, 11, { main: thread }, 6) +
      mend(9, 56, 9, 9, { main: '#5B8C4A', second: CREAM, weave: 'cross' }, -10),
  });
};
