import { dark } from '../../base/colours.ts';
import { type Design, sprite } from '../garment.ts';
import { coils } from './coils.ts';

/** A round cloud of coils. */
export const afro: Design = (_cut, { main }) => [
  sprite(
    -100,
    coils(
      [
        [-98, -52, 32],
        [-116, -94, 34],
        [-108, -140, 36],
        [-76, -176, 40],
        [-28, -188, 40],
        [24, -190, 40],
        [74, -180, 40],
        [110, -144, 37],
        [122, -98, 34],
        [110, -56, 30],
      ],
      dark(main, 0.1),
    ),
  ),
  sprite(
    100,
    coils(
      [
        [-96, -86, 20],
        [-92, -122, 28],
        [-62, -154, 34],
        [-14, -166, 36],
        [36, -164, 35],
        [78, -142, 30],
        [101, -112, 21],
      ],
      main,
      'M-84 -200H84V-130H-70Z',
    ),
  ),
];
