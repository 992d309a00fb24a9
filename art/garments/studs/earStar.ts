import { GOLD } from '../../base/colours.ts';
import { at, rule } from '../../base/svg.ts';
import { type Design, sprite } from '../garment.ts';
import { MOTIFS } from '../motifs.ts';
import { stud } from './stud.ts';

/** A star at the lobe, chained to a stud above it. */
export const earStar: Design = (_cut, { main }) => [
  sprite(
    100,
    rule('M-106 -64Q-116 -50 -99 -42', GOLD, 2.4) + stud(-106, -64, 3.6, GOLD) + at(-99, -40, 0.56, MOTIFS.star(main)),
  ),
];
