import { TEAL } from '../base/colours.ts';
import { stitch } from '../base/felt.ts';
import { at } from '../base/svg.ts';
import { piece } from './felts.ts';
import { room } from './room.ts';

/** A speech patch with an armchair; the number of guests is written on its free half. */
export const roomchat = at(
  -4,
  2,
  1,
  piece('M10 6H60Q67 6 67 14V42Q67 50 60 50H34L20 62L22 50H10Q5 50 5 42V14Q5 6 10 6Z', TEAL) +
    stitch('M14 11H58Q62 11 62 16V40Q62 45 58 45H14Q10 45 10 40V16Q10 11 14 11Z', '#BFE3D8', 1.8, '5 4') +
    at(11, 14, 0.44, room),
);
