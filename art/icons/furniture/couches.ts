/*
 * Works from the feet to the cushion: the lighter seat with its arms overlaps the back, and the
 * middle line, drawn after both, divides them into two places.
 */
import { GOLD, light, line } from '../../base/colours.ts';
import { rule } from '../../base/svg.ts';
import { piece, RED, strap, WOOD } from '../felts.ts';

export const couches =
  strap('M13 52v6M51 52v6', WOOD, line(WOOD), 3) +
  piece('M9 32V20Q9 11 18 11H46Q55 11 55 20V32Z', RED) +
  piece('M2 32C2 23 13 23 14 32V37H50V32C51 23 62 23 62 32V46Q62 53 56 53H8Q2 53 2 46Z', light(RED, 0.12)) +
  rule('M32 16V50', line(RED), 2.6) +
  piece('M18 24L29 22L31 33L20 35Z', GOLD, { shade: 2, outline: 2.4 });
