/*
 * Reuses the biscuit drawn for the rewards as an icon, at nearly full size.
 */
import { at } from '../base/svg.ts';
import { biscuit } from '../rewards/biscuit.ts';

export const treat = at(32, 33, 0.98, biscuit, -24);
