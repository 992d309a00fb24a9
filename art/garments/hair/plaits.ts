import { type Design, sprite } from '../garment.ts';
import { NAPE, PARTED, PARTED_STRANDS } from './combed.ts';
import { back, locks } from './locks.ts';
import { plait } from './plait.ts';

/** Two plaits over the shoulders. */
export const plaits: Design = (_cut, { main, second }) => [
  back(NAPE, main),
  sprite(
    100,
    locks(PARTED, main, PARTED_STRANDS) +
      plait(
        [
          [-88, -14, 17],
          [-88, 14, 16],
          [-84, 40, 15],
          [-78, 64, 13],
        ],
        main,
        second,
      ) +
      plait(
        [
          [100, -16, 15],
          [98, 12, 15],
          [92, 38, 14],
          [84, 62, 12],
        ],
        main,
        second,
      ),
  ),
];
