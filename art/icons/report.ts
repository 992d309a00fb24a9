/*
 * Draws a wooden pole, then a waving poppy flag that overlaps its right side.
 */
import { line, POPPY } from '../base/colours.ts';
import { rule } from '../base/svg.ts';
import { piece, WOOD } from './felts.ts';

export const report = rule('M14 60V6', line(WOOD), 8) + piece('M16 7C28 0 38 16 56 8V38C38 46 28 30 16 37Z', POPPY);
