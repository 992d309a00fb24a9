/*
 * Builds a dial with a needle in two halves. They share the edge from 27, 27 to 37, 37, so they
 * meet across the centre 32, 32, where the pin covers the join.
 */
import { GOLD, INK, OAT, POPPY, TEAL } from '../base/colours.ts';
import { ellipse, fill } from '../base/svg.ts';
import { piece } from './felts.ts';

export const compass =
  piece(ellipse(32, 32, 28), GOLD, { shade: 6 }) +
  piece(ellipse(32, 32, 20), OAT, { shade: 3, outline: 2.6 }) +
  piece('M44 16L37 37L27 27Z', POPPY, { shade: 2, outline: 2.4 }) +
  piece('M20 48L27 27L37 37Z', TEAL, { shade: 2, outline: 2.4 }) +
  fill(ellipse(32, 32, 3), INK);
