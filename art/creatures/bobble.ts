/*
 * Draws a spiky ball whose outline is computed and whose feet come first, so that the body covers
 * their upper part.
 */
import { GOLD, light } from '../base/colours.ts';
import { felt } from '../base/felt.ts';
import { rule, type Svg } from '../base/svg.ts';
import { eyes, feet, smile } from './parts.ts';

const WOOL = '#E4573D';

/**
 * Forty corners, 9 degrees apart, alternate between a reach of 36 and 42, which makes 20 spikes.
 * The count must stay even, or two equal corners would meet where the outline closes.
 */
const points = Array.from({ length: 40 }, (_, i) => {
  const [turn, reach] = [(i * Math.PI) / 20, 36 + (i % 2) * 6];
  // The 4 lifts the middle of the ball above 0. Corner 1 becomes "41.5 2.6".
  return `${(Math.cos(turn) * reach).toFixed(1)} ${(Math.sin(turn) * reach - 4).toFixed(1)}`;
});
const HAIRS =
  'M-18 -30l4 7M-2 -34v8M14 -31l-4 7M-28 -16l7 3M31 -18l-7 4M-24 16l6 -3M26 14l-7 -2M-10 26l2 -6M12 26l-2 -6';

/** A pompon of red wool. */
export const bobble: Svg =
  feet(38, GOLD) +
  felt(`M${points.join('L')}Z`, WOOL) +
  `<g opacity=".7">${rule(HAIRS, light(WOOL, 0.4))}</g>` +
  eyes(1, -6, 24) +
  smile(0, 8, WOOL);
