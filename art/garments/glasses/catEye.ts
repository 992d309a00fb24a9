/*
 * Frames two fixed outlines without using the measures. Each star sits 12 units in from the tip of
 * its lens and 11 below it, so it has to move with the outline.
 */
import { at } from '../../base/svg.ts';
import { type Design, sprite } from '../garment.ts';
import { MOTIFS } from '../motifs.ts';
import { frame } from './frame.ts';

const NEAR = 'M-92 -106C-70 -98 -30 -100 4 -92C14 -70 2 -38 -30 -36C-62 -36 -72 -60 -74 -78Z';
const FAR = 'M122 -106C102 -98 66 -100 34 -92C24 -70 36 -38 66 -36C94 -36 104 -60 106 -78Z';

/** Glasses drawn out to two points, each with a star. */
export const catEye: Design = (_cut, { main, second }) => [
  sprite(
    100,
    frame([NEAR, FAR], main) + at(-80, -95, 0.4, MOTIFS.star(second)) + at(110, -95, 0.4, MOTIFS.star(second)),
  ),
];
