/*
 * Layers strap, rim and mirror in that order, so the rim covers the end of the strap and the
 * mirror leaves a band of rim about 12 units wide.
 */
import { light, OAT, TEAL } from '../../base/colours.ts';
import { felt } from '../../base/felt.ts';
import { fill } from '../../base/svg.ts';
import { type Design, sprite } from '../garment.ts';

const STRAP = 'M-76 -88L-97 -92V-66L-76 -60Z';
const RIM =
  'M-86 -86C-84 -106 -60 -108 8 -108C80 -108 108 -106 110 -84C112 -48 96 -32 66 -32C40 -32 30 -48 18 -48C6 -48 -2 -32 -32 -32C-66 -32 -88 -48 -86 -86Z';
const MIRROR =
  'M-72 -84C-70 -96 -50 -96 8 -96C72 -96 96 -94 97 -80C98 -54 86 -43 66 -43C42 -43 32 -58 18 -58C4 -58 -4 -43 -32 -43C-58 -43 -74 -54 -72 -84Z';
/**
 * The bars run from y -110 to -30, past the mirror's -96 to -43, so their ends fall outside it.
 */
const GLEAM = 'M-40 -110L-66 -30H-40L-14 -110ZM50 -110L24 -30H36L62 -110Z';

/** Ski goggles: one wide mirror and a strap around the head. */
export const goggles: Design = (_cut, { main, second }) => [
  sprite(
    100,
    felt(STRAP, second, { shade: 3 }) +
      felt(RIM, main, { shade: 4 }) +
      felt(MIRROR, light(TEAL, 0.5), { shade: 6, inside: `<g opacity=".5">${fill(GLEAM, OAT)}</g>` }),
  ),
];
