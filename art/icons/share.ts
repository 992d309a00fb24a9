/*
 * Draws a curved gold arrow and exports its path, which the shared icon recolours.
 */
import { GOLD } from '../base/colours.ts';
import { piece } from './felts.ts';

export const ARROW = 'M36 8L60 30L36 50V38C22 38 12 42 6 54C4 36 14 22 36 20Z';

export const share = piece(ARROW, GOLD);
