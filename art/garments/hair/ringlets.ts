/*
 * Hangs rows of spirals behind and beside the face. At the front, the two outer ones are painted
 * before the parted lock, which covers their tops, and the short one at x -92 comes after it and
 * lies over the lock.
 */
import { type Colour, dark, light } from '../../base/colours.ts';
import { felt } from '../../base/felt.ts';
import { at, ellipse, rule } from '../../base/svg.ts';
import { type Design, sprite } from '../garment.ts';
import { PARTED, PARTED_STRANDS } from './combed.ts';
import { back, locks } from './locks.ts';

const BEHIND = 'M-104 -96C-116 -190 -60 -216 6 -216C84 -216 120 -176 112 -92L94 52Q0 64 -94 52Z';

/** One hanging spiral of `turns` turns, drawn from its end upwards. */
function spiral(x: number, top: number, turns: number, colour: Colour, radius = 17): string {
  // Turns are 18 apart but 24 high, so they overlap; painting them in reverse keeps the upper turn
  // on top.
  return Array.from({ length: turns }, (_, i) => {
    // With top -30 and 6 turns, y runs from -30 to 60, and a radius of 19 shrinks to 15.5.
    const y = top + i * 18;
    return (
      at(x + (i % 2 ? 3 : -3), y, 1, felt(ellipse(0, 0, radius - i * 0.7, 12), colour, { shade: 5, rim: 0.14 }), -14) +
      rule(`M${x - radius * 0.5} ${y - 3}q${radius * 0.6} -7 ${radius} 1`, light(colour, 0.3), 2.4)
    );
  })
    .toReversed()
    .join('');
}

/** Ringlets that bounce on the shoulders. */
export const ringlets: Design = (_cut, { main }) => {
  const behind = [-84, -52, -18, 18, 52, 84].map((x) => spiral(x, -30, 6, dark(main, 0.14), 19));
  return [
    back(BEHIND, dark(main, 0.2)),
    sprite(-100, behind.join('')),
    sprite(
      100,
      spiral(-108, -100, 8, main) +
        spiral(114, -98, 7, main) +
        locks(PARTED, main, PARTED_STRANDS) +
        spiral(-92, -60, 5, main, 14),
    ),
  ];
};
