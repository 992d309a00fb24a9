import { light } from '../../base/colours.ts';
import { stitch } from '../../base/felt.ts';
import { type Design, sprite } from '../garment.ts';
import { frame, pane } from './frame.ts';

/** Square glasses with a thick stitched frame. */
export const chunky: Design = (_cut, { main }) => [
  sprite(
    100,
    frame([pane(-74, -98, 82, 64, 14), pane(30, -98, 74, 64, 14)], main, {}, 14) +
      stitch('M-62 -98H-4M42 -98H92', light(main, 0.6)),
  ),
];
