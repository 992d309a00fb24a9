/*
 * Builds a lamp from the foot up: the stem runs into the base, and the striped shade comes after
 * it to hide its top at y 36.
 */
import { DAWN, GOLD, line } from '../../base/colours.ts';
import { fill } from '../../base/svg.ts';
import { piece, seam, strap, WOOD } from '../felts.ts';

export const accessories =
  piece('M16 56Q32 50 48 56V60H16Z', WOOD, { shade: 2 }) +
  strap('M32 54V36', WOOD, line(WOOD), 4) +
  piece('M22 6Q32 3 42 6L55 35Q32 44 9 35Z', GOLD, {
    shade: 6,
    inside: fill('M25 0L17 44H25L29 0ZM39 0L47 44H39L35 0Z', DAWN, 0.8),
  }) +
  seam('M13 33Q32 40 51 33');
