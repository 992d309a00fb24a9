/*
 * Fits the band to the cut's waist and lays buckle and star over its middle, all in one sprite.
 */
import { GOLD, light } from '../../base/colours.ts';
import { felt, stitch } from '../../base/felt.ts';
import { at, fill } from '../../base/svg.ts';
import { type Design, sprite } from '../garment.ts';
import { MOTIFS } from '../motifs.ts';

/** A belt with a star on its buckle. */
export const belt: Design = (cut, { main, second }) => {
  // Half the belt's width: a waist of 50 puts the upper corners at x -56 and 56, the lower ones 1
  // further out.
  const width = cut.waist + 6;
  return [
    sprite(
      70,
      felt(`M${-width} -41Q0 -34 ${width} -41L${width + 1} -28Q0 -21 ${-width - 1} -28Z`, main, {
        shade: 3,
        inside: stitch(`M${-width} -37Q0 -30 ${width} -37`, light(main, 0.6)),
      }) +
        felt('M-13 -42H14V-18H-13Z', GOLD, { outline: 2.6, shade: 3, inside: fill('M-6 -36H7V-24H-6Z', main) }) +
        at(0, -30, 0.5, MOTIFS.star(second)),
    ),
  ];
};
