import { OAT } from '../../base/colours.ts';
import { felt, stitch } from '../../base/felt.ts';
import { at, ellipse } from '../../base/svg.ts';
import { type Design, sprite } from '../garment.ts';
import { MOTIFS } from '../motifs.ts';
import { frame, ROUND } from './frame.ts';

/** Round glasses with a patch that trains the other eye. */
export const starPatch: Design = (_cut, { main, thread }) => [
  sprite(
    100,
    frame(ROUND, main) +
      felt(ellipse(66, -66, 32, 31), thread, { outline: 2.6, shade: 6 }) +
      stitch(ellipse(66, -66, 25, 24), OAT) +
      at(66, -66, 0.95, MOTIFS.star(OAT)),
  ),
];
