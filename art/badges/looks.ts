/*
 * Fans three cards, the upright one last and in front, with dresses on it.
 */
import { GOLD } from '../base/colours.ts';
import { at } from '../base/svg.ts';
import { dresses } from '../icons/dresses.ts';
import { CREAM, piece } from '../icons/felts.ts';

/**
 * Turning around a point below the card spreads the tops and keeps the feet together.
 */
const card = (turn: number, colour: string) =>
  `<g transform="rotate(${turn} 32 62)">${piece('M13 8H49V58H13Z', colour, { shade: 4 })}</g>`;

/** A hand full of looks. */
export const looks =
  card(-16, '#7FD6C8') + card(14, GOLD) + piece('M14 10H50V61H14Z', CREAM) + at(13, 16, 0.6, dresses);
