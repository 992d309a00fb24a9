/*
 * Points an arrow into a tray; its tip stops at y 50, clear of the tray's floor at 58.
 */
import { INK, TEAL } from '../base/colours.ts';
import { rule } from '../base/svg.ts';
import { piece } from './felts.ts';

export const download = piece('M24 4H40V28H54L32 50L10 28H24Z', TEAL) + rule('M8 46V58H56V46', INK, 6);
