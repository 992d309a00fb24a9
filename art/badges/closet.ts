/*
 * Draws an open closet from back to front: the case, its dark inside, the rail, then the clothes.
 */
import { GOLD, TEAL } from '../base/colours.ts';
import { rule } from '../base/svg.ts';
import { PEACH, piece } from '../icons/felts.ts';

/**
 * Each piece is 13 wide but they hang 11 apart, so each overlaps the one before by 2.
 */
const clothes: [x: number, colour: string][] = [
  [14, TEAL],
  [25, GOLD],
  [36, '#7FD6C8'],
];

export const closet =
  piece('M7 4H57V58H7Z', PEACH) +
  piece('M13 10H51V52H13Z', '#7A3E2E', { shade: 0, outline: 2.4 }) +
  rule('M13 15H51', '#F7D98A', 4) +
  clothes
    .map(([x, colour]) => piece(`M${x + 6} 15L${x + 13} 22V46H${x}V22Z`, colour, { shade: 3, outline: 2.4 }))
    .join('');
