/*
 * Reuses the portrait with its default short hair and changes only the frame, to gold.
 */
import { GOLD } from '../base/colours.ts';
import { framed } from './me.ts';

export const picture = framed(GOLD);
