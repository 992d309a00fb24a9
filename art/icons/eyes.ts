/*
 * Stacks the white, the iris, the pupil and a glint; the glint comes last and off centre, so that
 * it overlaps both pupil and iris.
 */
import { INK, TEAL } from '../base/colours.ts';
import { ellipse, fill } from '../base/svg.ts';
import { piece } from './felts.ts';

export const eyes =
  piece('M4 32C14 14 50 14 60 32C50 50 14 50 4 32Z', '#FFFFFF', { outline: 3.4, outlineColour: INK, shade: 4 }) +
  fill(ellipse(32, 32, 13), TEAL) +
  fill(ellipse(32, 32, 6.5), INK) +
  fill(ellipse(28, 27, 4), '#FFF');
