/*
 * Draws three bars on a card. They all end at y 50, so a smaller y means a taller bar: 16 gives
 * 34.
 */
import { type Colour, GOLD, OAT, POPPY, TEAL } from '../base/colours.ts';
import { piece } from '../icons/felts.ts';

const bar = (x: number, y: number, colour: Colour) =>
  piece(`M${x} ${y}H${x + 10}V50H${x}Z`, colour, { shade: 2, outline: 2.2 });

/** The votes of a poll. */
export const poll =
  piece('M6 8H58V56H6Z', OAT, { shade: 4 }) + bar(14, 26, TEAL) + bar(27, 16, POPPY) + bar(40, 34, GOLD);
