import { type Design, sprite } from '../garment.ts';
import { coils } from './coils.ts';
import { faded } from './shaved.ts';

/** Coils on top, faded sides. */
export const coilTop: Design = (_cut, { main }) => [
  sprite(
    100,
    faded(main) +
      coils(
        [
          [-76, -152, 21],
          [-82, -178, 20],
          [-56, -196, 22],
          [-22, -202, 23],
          [14, -203, 23],
          [50, -200, 22],
          [80, -184, 21],
          [84, -156, 20],
          [-46, -162, 22],
          [-12, -168, 23],
          [24, -168, 23],
          [58, -164, 21],
        ],
        main,
        'M-70 -196H74V-160H-60Z',
      ),
  ),
];
