/*
 * Hangs a sheet with hearts as its inside, then paints the roll over its top and the roll's round
 * end over that.
 */
import { INK, OAT, SKY } from '../../base/colours.ts';
import { ellipse, fill } from '../../base/svg.ts';
import { piece, RED } from '../felts.ts';

const HEARTS = [
  [20, 27],
  [37, 27],
  [28, 38],
  [20, 49],
  [37, 49],
] as const;
/**
 * The point x, y lies near the middle of the heart: for 20, 27 the notch is at y 24 and the tip at
 * 31.
 */
const heart = ([x, y]: readonly [number, number]) =>
  fill(
    `M${x} ${y + 4}C${x - 6} ${y} ${x - 5} ${y - 6} ${x} ${y - 3}C${x + 5} ${y - 6} ${x + 6} ${y} ${x} ${y + 4}Z`,
    RED,
  );

/** A roll, half open. */
export const wallpapers =
  piece('M12 14H46V58Q29 53 12 58Z', SKY, { shade: 4, inside: HEARTS.map(heart).join('') }) +
  piece('M10 5H50V18H10Z', '#8CC7C0', { shade: 4 }) +
  piece(ellipse(50, 11.5, 6, 6.5), OAT, { shade: 2, outline: 2.6 }) +
  fill(ellipse(50, 11.5, 1.8), INK);
