/*
 * Hands both buns to `back` along with the combed hair, so they belong to the layer behind, while
 * the parted hair goes in front.
 */
import { type Colour } from '../../base/colours.ts';
import { felt } from '../../base/felt.ts';
import { ellipse, rule } from '../../base/svg.ts';
import { type Design, sprite } from '../garment.ts';
import { NAPE, PARTED, PARTED_STRANDS } from './combed.ts';
import { back, locks, strandOf } from './locks.ts';

/**
 * The curl mixes offsets that grow with `r` and fixed ones, so check its shape when a radius moves
 * far from 36 or 38.
 */
const bun = (x: number, y: number, r: number, colour: Colour) =>
  felt(ellipse(x, y, r, r - 2), colour, { outline: 3.2 }) +
  rule(
    `M${x - r * 0.6} ${y - 8}C${x - 6} ${y - r * 0.8} ${x + r * 0.6} ${y - r * 0.5} ${x + r * 0.6} ${y}C${x + r * 0.5} ${y + 14} ${x + 4} ${y + 18} ${x - 2} ${y + 8}`,
    strandOf(colour),
    3,
  );

/** Two round buns. */
export const buns: Design = (_cut, { main }) => [
  back(NAPE, main, bun(-78, -206, 38, main) + bun(90, -202, 36, main)),
  sprite(100, locks(PARTED, main, PARTED_STRANDS)),
];
