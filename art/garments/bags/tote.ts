/*
 * Hangs a bag by two handles that start at the far shoulder, in one sprite in front of the figure.
 */
import { felt, stitch } from '../../base/felt.ts';
import { at } from '../../base/svg.ts';
import { type Design, sprite } from '../garment.ts';
import { MOTIFS } from '../motifs.ts';
import { strap } from './straps.ts';

/** A shopping bag with a sprout, over the far shoulder. */
export const tote: Design = (cut, cloth) => {
  const [top, shoulder] = [-cut.trunk, cut.shoulder - 6];
  const bag =
    felt('M-32 0H30L26 56Q0 62 -28 56Z', cloth, { shade: 7 }) +
    at(-1, 29, 1.2, MOTIFS.sprout(cloth.thread)) +
    stitch('M-27 7H25', cloth.second);
  // The handles end at y 2, just below the bag's upper edge at 0, so the bag, drawn later, hides
  // their ends.
  return [
    sprite(
      70,
      strap(
        `M${shoulder} ${top + 6}C42 ${top + 50} 30 -30 26 2M${shoulder + 4} ${top + 8}C54 ${top + 50} 56 -30 58 2`,
        cloth.second,
        5,
      ) + at(43, 0, 1, bag),
    ),
  ];
};
