/*
 * Draws the bag on a sprite at -70, behind the figure, and leaves the straps to `packStraps`,
 * which puts them in front at 70.
 */
import { felt, stitch } from '../../base/felt.ts';
import { type Design, sprite } from '../garment.ts';
import { packStraps } from './straps.ts';

/** A backpack with a side pocket. */
export const backpack: Design = (cut, cloth) => {
  // Up is negative, so the bag's upper edge follows the trunk while its bottom stays at -10.
  const top = -cut.trunk;
  const bag = `M-82 ${top + 24}C-84 ${top - 2} -66 ${top - 8} -40 ${top - 8}H20V-10H-60C-78 -10 -86 -18 -86 -34Z`;
  const pocket = 'M-94 -54C-96 -60 -90 -62 -84 -62H-58V-20H-84C-92 -20 -96 -26 -94 -54Z';
  return [
    sprite(
      -70,
      felt(bag, cloth, { shade: 8 }) + felt(pocket, cloth.second, { shade: 5 }) + stitch('M-90 -50H-62', cloth.thread),
    ),
    packStraps(cut, cloth.second),
  ];
};
