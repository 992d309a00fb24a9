import { type Design, sprite } from '../garment.ts';
import { stud } from './stud.ts';

/** Three studs along the ear. */
export const earRow: Design = (_cut, { main, second, thread }) => [
  sprite(100, stud(-98, -42, 5, main) + stud(-105, -51, 4.4, second) + stud(-108, -62, 4, thread)),
];
