/*
 * Cuts a lightning bolt from one closed path, with the default shade of piece.
 */
import { GOLD } from '../base/colours.ts';
import { piece } from './felts.ts';

export const bolt = piece('M38 3L12 36H29L23 61L52 26H34Z', GOLD);
