/*
 * Places two puffs behind the nape hair and ties them off with bands on the parted front lock.
 */
import { type Colour } from '../../base/colours.ts';
import { ellipse } from '../../base/svg.ts';
import { type Design, sprite } from '../garment.ts';
import { coils } from './coils.ts';
import { NAPE, PARTED, PARTED_STRANDS } from './combed.ts';
import { back, band, locks } from './locks.ts';

/**
 * Six lobes sit 22 to 26 units from the centre, around a middle ellipse of 26. For the puff at
 * (-98, -196) the first lobe lands at (-122, -190).
 */
const puff = (x: number, y: number, colour: Colour) =>
  coils(
    [
      [x - 24, y + 6, 25],
      [x - 12, y - 18, 25],
      [x + 14, y - 20, 24],
      [x + 26, y + 4, 25],
      [x + 6, y + 22, 25],
      [x - 14, y + 22, 22],
    ],
    colour,
    ellipse(x, y, 26),
  );

/** Two coiled puffs high on the head. */
export const puffs: Design = (_cut, { main, second }) => [
  back(NAPE, main, puff(-98, -196, main) + puff(108, -192, main)),
  sprite(100, locks(PARTED, main, PARTED_STRANDS) + band('M-88 -168L-62 -192M78 -190L102 -166', second, 13)),
];
