import { GOLD, INK, OAT } from '../../base/colours.ts';
import { cord } from '../../base/felt.ts';
import { rule } from '../../base/svg.ts';
import { type Design, knob, sprite } from '../garment.ts';

/** A wrist watch that says three o'clock. */
export const watch: Design = (_cut, { main }) => [
  sprite(
    160,
    cord('M-10 0Q0 4 10 0', main, 9, 13) +
      knob(0, 2, 8, GOLD) +
      knob(0, 2, 5.4, OAT) +
      rule('M0 2V-1.5M0 2H2.5', INK, 1.8),
  ),
];
