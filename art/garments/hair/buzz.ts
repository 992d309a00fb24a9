import { dice } from '../../base/dice.ts';
import { rule } from '../../base/svg.ts';
import { type Design, sprite } from '../garment.ts';
import { strandOf } from './locks.ts';
import { shaved } from './shaved.ts';

const HAIRLINE = 'C102 -116 92 -134 74 -142C40 -152 -20 -152 -56 -138C-78 -126 -88 -96 -96 -70Z';
/** Runs the other way round than the hair, which leaves it bare. */
const BOLT = 'M-50 -186L-76 -158L-63 -159L-73 -139L-43 -168L-57 -167Z';

const roll = dice(7);
const STUBBLE = Array.from({ length: 60 }, (_, i) => {
  const x = -38 + i * 2.1;
  const [low, high] = [-158 + ((x - 6) / 90) ** 2 * 14, -192 + ((x - 6) / 90) ** 2 * 40];
  return `M${x.toFixed(1)} ${(low + (high - low) * roll()).toFixed(1)}v3`;
}).join('');

/** A buzz cut with a bolt shaved into the side. */
export const buzz: Design = (_cut, { main }) => [
  sprite(100, shaved(main, HAIRLINE + BOLT, 0.84) + rule(STUBBLE, strandOf(main), 2.2)),
];
