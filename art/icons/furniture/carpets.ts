/*
 * Draws a fringe, then three felt shapes, each smaller than the one beneath it, and a seam round
 * the border.
 */
import { GOLD, line, OAT } from '../../base/colours.ts';
import { rule } from '../../base/svg.ts';
import { piece, RED, seam } from '../felts.ts';

/**
 * For y 16 this gives M9 16H2M55 16H62: one strand out of each side of the carpet, whose edges are
 * x 9 and 55.
 */
const FRINGE = [16, 24, 32, 40, 48].map((y) => `M9 ${y}H2M55 ${y}H62`).join('');
const flat = { shade: 0, outline: 2.2 };

export const carpets =
  rule(FRINGE, line(GOLD), 4) +
  piece('M9 11H55V53H9Z', GOLD, { shade: 4 }) +
  piece('M16 18H48V46H16Z', RED, flat) +
  piece('M32 22L43 32L32 42L21 32Z', OAT, flat) +
  seam('M12.5 14.5H51.5V49.5H12.5Z', 1.8);
