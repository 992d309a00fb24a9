/*
 * Shares a nail head and a common felt finish among the wall pieces.
 */
import { line } from '../../base/colours.ts';
import { CREAM, WOOD } from '../joinery/felt.ts';
import { dot } from '../joinery/flat.ts';

/**
 * The cream glint sits 0.6 up and to the left of the centre.
 */
export const nail = (x: number, y: number) => dot(x, y, 2.6, line(WOOD)) + dot(x - 0.6, y - 0.6, 1.2, CREAM);

/**
 * Callers pass this same object, so a change here restyles all of them.
 */
export const small = { shade: 2, outline: 1.5 };
