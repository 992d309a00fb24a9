/*
 * Draws a teal shield with a thick white tick across its middle.
 */
import { TEAL } from '../base/colours.ts';
import { rule } from '../base/svg.ts';
import { piece } from './felts.ts';

export const rules =
  piece('M32 3L58 11C59 34 52 52 32 61C12 52 5 34 6 11Z', TEAL, { shade: 6 }) + rule('M20 32L29 41L45 22', '#FFF', 7.5);
