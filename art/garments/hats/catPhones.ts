/*
 * Layers the headphones in one front sprite: cushion, ears, bow with stitching, then the cups. The
 * bow covers the feet of the ears, and the cups cover the ends of the bow.
 */
import { dark, light } from '../../base/colours.ts';
import { cord, felt, stitch } from '../../base/felt.ts';
import { at, ellipse, fill } from '../../base/svg.ts';
import { type Design, sprite } from '../garment.ts';
import { MOTIFS } from '../motifs.ts';

/**
 * Left open because the cushion continues it. The same curve also carries the cord and its
 * stitches, so an edit moves all three.
 */
const BOW = 'M-108 -84C-128 -192 -60 -229 6 -229C76 -229 138 -192 116 -84';
/** Reaches down to the skull, so that the headphones sit on shorn hair as well. */
const CUSHION = `${BOW}L104 -92C108 -160 68 -197 4 -197C-56 -197 -99 -160 -96 -92Z`;

/** Headphones with cat ears. */
export const catPhones: Design = (_cut, { main, second, thread }) => {
  const ear = felt('M-24 8L-6 -40Q0 -46 6 -40L24 8Z', main, { shade: 5, inside: fill('M-11 6L0 -26L11 6Z', second) });
  // Both cups are equally high but differ in width: 27 gives an inner disc of about 16.7, 17 one
  // of about 10.5.
  const cup = (x: number, width: number) =>
    felt(ellipse(x, -66, width, 34), main, { shade: 8 }) +
    felt(ellipse(x, -66, width * 0.62, 22), second, { shade: 4, outline: 2.6 }) +
    at(x, -66, 0.62, MOTIFS.star(thread));
  return [
    sprite(
      100,
      felt(CUSHION, dark(main, 0.3), { shade: 5 }) +
        at(-86, -196, 1, ear, -40) +
        at(97, -196, 1, ear, 38) +
        cord(BOW, main, 15, 21) +
        stitch(BOW, light(main, 0.6)) +
        cup(-104, 27) +
        cup(114, 17),
    ),
  ];
};
